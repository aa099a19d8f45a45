/*
 * Sets up a union member's fight against a computer boss. Admit checks the request, MakeEntry caps
 * the player's card levels, MakeOpponent builds the boss and Arrange writes the stage into the
 * battle setting. All but MakeEntry look the stage up through StageOf, so the two parameters must
 * stay in the player's entry.
 */
namespace ZarnGame.Server;

/// <summary>A member against the boss of one stage of the shopping event. The parameters are the shopping key and the stage key.</summary>
public sealed class BossFightMode() : BattleMode(EGameMode.GuildBossFight)
{
    public override bool SearchesPeople => false;

    public override GameOPResultCode Admit(StartMatchmakingRequest request, StartMatchmakingResponse response, Account sender)
    {
        if (Get<Unions>().PeekOf(sender.Key) == null) return GameOPResultCode.NotInUnionError;
        if (Get<ShoppingEvent>().Current is not { } run || !run.Record.IsActivityOpen(Now)) return GameOPResultCode.UnionActivity_EventIsClosed;
        // Parameters that name no stage give null, which never equals the run's key, so they are
        // refused here along with stages of other runs. MakeOpponent and Arrange rely on this and
        // don't check again.
        if (StageOf(request.mmInputData!.otherParams)?.ShopActivityKey != run.Key) return GameOPResultCode.UnionActivityDataNotMatch;
        if (Get<ShoppingEvent>().EntriesLeft(sender, run) < 1) return GameOPResultCode.UnionActivity_PlayTimeReachLimitError;
        return base.Admit(request, response, sender);
    }

    public override ZezMM_MatchingData MakeEntry(Account account, int deckKey, List<string> otherParams)
    {
        var entry = base.MakeEntry(account, deckKey, otherParams);
        var cap = GameDefinitions.Instance.UNION_ACTIVITY_BOSS_FIGHT_MAX_CARD_LV;
        var info = entry.playerInfo;
        // With a cap of 10, a card of level 14 fights at 10 and one of level 7 stays at 7. This
        // builds a new table instead of changing the old one.
        info.playerCardsLevelTable = info.playerCardsLevelTable.ToDictionary(static card => card.Key, card => Math.Min(card.Value, cap));
        return entry;
    }

    public override Participant MakeOpponent(IReadOnlyList<Participant> seated)
    {
        var boss = AI_PersonalityExcelManager.Instance.GetDataByID(StageOf(seated[0].Entry.otherParams)!.EnemyAIID)!;
        var entry = new ZezMM_MatchingData(boss, seated[0].Entry, Ladder) { eloValue = boss.AI_ELO };
        entry.playerInfo.aiCardUsageLimit = EAICardUsageLimit.Rank4;
        return new Participant(entry, PersonalityId: boss.personalityID);
    }

    public override void Arrange(BattleSetting setting, List<Participant> participants)
    {
        // Read from the first participant before the order can change below.
        var stage = setting.guildBossFightData = StageOf(participants[0].Entry.otherParams)!;
        stage.PopulateStartingBuff();
        setting.overrideMapID = stage.MapID;
        // PlayerSecond turns the list round; a value other than the two tested here leaves the
        // order as it came.
        if (stage.PlayersTurnOrder == PlayerOrder_SingleBattle.PlayerSecond) participants.Reverse();
        else if (stage.PlayersTurnOrder == PlayerOrder_SingleBattle.WhatEver) RandomGenerator.GetRandomSortList(participants);
    }

    /// <summary>A copy of the stage that the parameters name; <c>null</c> if they name none.</summary>
    private UnionBossFightStageDBEntity? StageOf(List<string>? parameters) =>
        parameters is [var first, var second] && int.TryParse(first, out int shoppingKey) && int.TryParse(second, out int stageKey)
        && Get<ShoppingEvent>().Peek(shoppingKey)?.Shopping!.stagesInThisActivity.Find(stage => stage.Key == stageKey) is { } stored
            ? new(stored)
            : null;
}
