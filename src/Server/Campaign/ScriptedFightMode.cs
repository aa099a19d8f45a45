/*
 * Runs a duel against a computer opponent, with both sides, the board and the seat order taken
 * from one custom fight. Admit validates the fight and the player's deck. MakeEntry and
 * MakeOpponent then lay the fight's data over each side, and Arrange sets up the board and the
 * seats. Each of them looks the fight up again from the player's entry, and Announce decides how
 * the result is sent. Subclasses supply the rule for which campaigns are open.
 */
namespace ZarnGame.Server;

/// <summary>A duel that the custom fight tables set up. The request's only parameter names the campaign.</summary>
public abstract class ScriptedFightMode(EGameMode gameMode) : BattleMode(gameMode)
{
    public override bool SearchesPeople => false;

    public override bool ClientPlaysOpponents => true;

    public override GameOPResultCode Admit(StartMatchmakingRequest request, StartMatchmakingResponse response, Account sender)
    {
        var input = request.mmInputData!;
        // Refuses a missing, null or second parameter. The personality is required here because
        // MakeOpponent uses it without a check.
        if (input.otherParams is not [{ } id] || FightOf(id) is not { isCustomFightValid: true, aiPersonalityExcel: not null } fight)
            return GameOPResultCode.StoryMode_ExcelNotExist;
        if (fight.campaignExcel is { } campaign && !IsUnlocked(campaign, sender.Data)) return GameOPResultCode.StoryMode_StageIsLocked;

        var side = fight.playerBattleData!.playerExcel!;
        if (side.isUseForceDeck)
        {
            // The entry is made from some deck of the player's, which the forced one then replaces.
            input.usingDeckKey = sender.Data.KeyOrFirstDeck(input.usingDeckKey, EDeckType.Normal);
            // This path skips base.Admit and the hero rule, so it has to make sure itself that the
            // deck exists.
            return sender.Data.playerDeck?.ContainsKey(input.usingDeckKey) == true ? GameOPResultCode.Success : GameOPResultCode.PlayerDontHaveDeckError;
        }
        var result = base.Admit(request, response, sender);
        // The hero is looked up only after base.Admit has succeeded, because the indexer would
        // throw for a deck that the player doesn't have.
        return result.IsGeneralSuccsess() && !side.AllowsHero(sender.Data.playerDeck![input.usingDeckKey].CharacterCardId)
            ? GameOPResultCode.StoryMode_CharacterNotMatchStageConstrain
            : result;
    }

    public override ZezMM_MatchingData MakeEntry(Account account, int deckKey, List<string> otherParams)
    {
        var entry = base.MakeEntry(account, deckKey, otherParams);
        // The fight's data goes over the finished entry, so it has the last word over what the
        // base took from the player's deck.
        FightOf(entry).playerBattleData!.MakePlayerInfoAbsorbThis(entry.playerInfo);
        return entry;
    }

    public override Participant MakeOpponent(IReadOnlyList<Participant> seated)
    {
        // The first seat is the player's, and their entry names the fight. This holds until
        // Arrange changes the order.
        var fight = FightOf(seated[0].Entry);
        var personality = fight.aiPersonalityExcel!;
        var entry = new ZezMM_MatchingData(personality, seated[0].Entry, Ladder) { eloValue = personality.AI_ELO };
        var info = entry.playerInfo;
        fight.enemyBattleData!.MakePlayerInfoAbsorbThis(info);
        // Set after the fight's data is absorbed, so that the portrait shows the hero of the deck
        // that is really played.
        info.portraitID = info.playerDeck.CharacterCardId;
        info.aiCardUsageLimit = EAICardUsageLimit.Rank4;
        return new Participant(entry, PersonalityId: personality.personalityID);
    }

    public override void Arrange(BattleSetting setting, List<Participant> participants)
    {
        var fight = FightOf(participants[0].Entry);
        var row = fight.customFightExcelEntity!;
        setting.targetCampaignId = fight.campaignId;
        setting.overrideMapID = row.BoardId;
        setting.forceStepData = CustomFightForceStepExcelManager.Instance.GetForceStepData(row.id) ?? [];
        // Comes after the fight is read from the first seat. A random start ignores playerIndex;
        // otherwise index 1 turns player, opponent into opponent, player, and any other index
        // keeps the order.
        if (row.isRandomStart) RandomGenerator.GetRandomSortList(participants);
        else if (row.playerIndex == 1) participants.Reverse();
    }

    /// <summary>The tutorial shows the results of its own campaigns later, so their records travel in an event of their own.</summary>
    public override List<EventBase> Announce(Conclusion conclusion)
    {
        var items = conclusion.Items;
        if (items.Find<BattleConclusion_Campaign>()?.playerCampaign is not { } record
            || !CampaignMissionChainExcelManager.Instance.GetHasCampaignID(record.mission_id)) return base.Announce(conclusion);
        // The table is copied so that taking the record out leaves the conclusion's own items
        // whole for the other cases.
        var rest = new BattleConclusionContainer { conclusionTable = new(items.conclusionTable) };
        rest.conclusionTable.Remove(EBattleConclusionType.Campaign);
        // The order of the cases matters: at tutorial type 6, a campaign that is both like a
        // normal battle and a tutorial takes the first, where the full result travels inside the
        // campaign event. The second case sends the battle without the record, then the record
        // alone.
        return (conclusion.Account.Player.tutorialType, conclusion.Outcome.Battle.campaignController.campaignExcel) switch
        {
            (6, { IsLikeNormalBattle: true }) => [new FinishCampaignEvent(GameOPResultCode.Success, record, fakeNormalFinishBattleEventData: new(items))],
            (4, _) or (6, { IsTutorial: true }) => [new FinishBattleEvent(rest), new FinishCampaignEvent(GameOPResultCode.Success, record)],
            _ => base.Announce(conclusion),
        };
    }

    /// <summary>
    /// Asked by Admit when the fight has a campaign; false refuses the start as locked.
    /// </summary>
    protected abstract bool IsUnlocked(CampaignExcelEntity campaign, PlayerData player);

    /// <summary>
    /// Indexes without a check, so the entry's parameters must be ones that Admit has accepted.
    /// </summary>
    private CustomFightCombinedData FightOf(ZezMM_MatchingData entry) => FightOf(entry.otherParams![0]);

    /// <summary>Testers may also name a fight that has no campaign.</summary>
    private CustomFightCombinedData FightOf(string id) =>
        new(id, isCampaignId: !Server.Options.ForDevelopers || CampaignExcelManager.Instance.GetDataByID(id) != null);
}
