namespace ZarnGame;

// Ready-made settings for local battles and tests.
public partial class BattleSetting
{
    public static BattleSetting GetFakeData(EBattleConnectionType connectionType, int arenaLevel, EArenaType arenaType) =>
        throw new NotImplementedException();

    public static BattleSetting GetFakeData(int arenaSettingId) => throw new NotImplementedException();

    public static BattleSetting GetFakeData2v2(EBattleConnectionType connectionType, int arenaLevel) => throw new NotImplementedException();

    public static BattleSettingAndAI GetFakeAIData(
        int arenaLevel, string personalityId, int localIndex, bool ignoreExcelLv, EAICardUsageLimit cardUsageLimit) =>
        throw new NotImplementedException();

    public static BattleSetting GetFakeDataForRewardMap(int portraitId, string accountName) => throw new NotImplementedException();
}
