namespace ZarnGame.Client;

/// <summary>Texts and figures that the replay screens share.</summary>
public static class ReplayTexts
{
    private const int Thousand = 1000;

    public static string Get(string id, params object[] values) => string.Format(Localizer.GetLocalization("UIReplayPanel", id), values);

    /// <summary>999 stays as it is; 1999 becomes "1K".</summary>
    public static string GetNumberAbbreviation(int value) => value < Thousand ? $"{value}" : $"{value / Thousand}K";

    /// <summary>As in the battle, bosses and the opponents of stories are called after their heroes.</summary>
    public static string NameOf(BattleRecordPlayerDBEntity player, EGameMode mode) =>
        player.isAI && BattleBridgeController.NamesAIAfterHero(mode) && BaseCardExcelManager.Instance.GetDataByID(player.characterCardId) is { } hero
            ? hero.cardName
            : player.playerName;

    public static string AgeOf(DateTime finishTime) => TimeControl.GetNowTime() - finishTime is { TotalMinutes: >= 1 } age
        ? TimeControl.GetTimeFormat_TimePass_MinUnitMinute(age)
        : Get("JustNow");
}
