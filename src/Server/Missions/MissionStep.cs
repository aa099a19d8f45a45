/*
 * Tallies one finished battle into a new mission counter and adds the outcome to the conclusion as
 * an item. AddTo chooses by game mode what counts: a friend battle only its own rules, a regular
 * battle the wider set, any other nothing. Battles whose mode has a rating flag go on to
 * CountAchievements, which compares the winner with the other side. The arena achievement takes
 * another way, through MissionProgress, which updates the account and tells the client itself.
 */
using static ZarnGame.EMissionRuleType;

namespace ZarnGame.Server;

/// <summary>What a battle counts for a person's missions and achievements.</summary>
public sealed class MissionStep : ConclusionStep
{
    private const string None = PlayerMissionDBEntity.NoParameter;

    /// <summary>
    /// With the ELO_Normal flag this reads conclusion.Rating, so the rating has to be settled
    /// before this step runs.
    /// </summary>
    public override void AddTo(Conclusion conclusion)
    {
        if (conclusion.Account.IsComputer) return;
        // The counter starts empty and so holds what this battle added, not the account's totals.
        var (item, counts) = (new BattleConclusion_Mission(), new PlayerMissionController());
        var isWon = conclusion.Result == EBattleResult.Win;
        if (conclusion.GameMode is EGameMode.PvPFreindFight or EGameMode.PvPFreindFairFight)
        {
            // Friends could agree on any result, so their battles count for nothing else.
            item.conclusionParams.Add(EBattleConclusionParam.Mission_AttendAndWin_AnyFriend);
            CountBattle(AttendBattle_AnyFriend, Victory_AnyFriend, None);
        }
        else if (IsRegular(conclusion))
        {
            item.conclusionParams.UnionWith(
            [
                EBattleConclusionParam.Mission_InBattle, EBattleConclusionParam.Mission_AttendAndWin_AnyPVP,
                EBattleConclusionParam.Mission_AttendAndWin_GameMode, EBattleConclusionParam.Mission_AttendAndWin_CardChar,
            ]);
            var deck = InfoOf(conclusion).playerDeck;
            // Brings in what was counted during the battle itself; the calls below add what is
            // known only from its result and the deck.
            counts.AddMissionProgressFromOtherMissionController(conclusion.Outcome.Battle.MissionProgressOf(conclusion.Account.Key));
            CountBattle(AttendBattle_Any, Victory_Any, None);
            CountBattle(AttendBattle_WithType, Victory_WithType, $"{conclusion.GameMode}");
            CountBattle(AttendBattle_WithChar, Victory_WithChar, OriginalOf(deck.CharacterCardId));
            // A card in several slots counts once: slots with 7, 7 and 9 report 7 and 9.
            foreach (var card in deck.GetCardsList().Select(static slot => slot.CardId).Distinct())
                CountBattle(AttendBattle_WithCard, Victory_WithCard, OriginalOf(card));
            if (conclusion.Outcome.Mode.RatingFlag != null)
            {
                item.conclusionParams.Add(EBattleConclusionParam.Mission_Achieve_InBattle);
                CountAchievements(conclusion, counts);
            }
        }
        // Runs for every person's battle, so one that counts for nothing still adds an item, with
        // empty progress.
        item.absorbStoreProgress(counts.GetFullMissionProgress(), counts.GetFullAchieveProgress());
        conclusion.Items.AddItem(item);
        if (conclusion.Outcome.Mode.RatingFlag == EBattleConclusionParam.ELO_Normal)
        {
            // The better of the new and the stored rating decides, so a defeat can't lower the
            // arena reported: 1180 after the battle with a highest of 1250 gives the arena of
            // 1250.
            var highest = Math.Max(conclusion.Rating.afterElo, conclusion.Account.Player.HighestELO);
            Get<MissionProgress>().Achieve(conclusion.Account, EMedalRuleType.AreanaLvUp, conclusion.Outcome.Mode.ArenaOf(highest).arenaLv);
        }

        void CountBattle(EMissionRuleType attended, EMissionRuleType won, string param)
        {
            counts.AddMissionProgress(attended, 1, param);
            if (isWon) counts.AddMissionProgress(won, 1, param);
        }
    }

    /// <summary>Solo events and scripted battles follow rules of their own, which would make missions trivial.</summary>
    private static bool IsRegular(Conclusion conclusion) =>
        conclusion.GameMode is not (EGameMode.PvAISpecialSingleMode or EGameMode.GuildBossFight)
        && conclusion.Outcome.Battle.battleSetting.CountsForAccount;

    /// <summary>
    /// The first three rules are reported after any result, with 1 or 0, and a draw gives 0 to both
    /// streaks. The others need a win.
    /// </summary>
    private static void CountAchievements(Conclusion conclusion, PlayerMissionController counts)
    {
        var (own, battle) = (InfoOf(conclusion), conclusion.Outcome.Battle);
        var won = conclusion.Result == EBattleResult.Win ? 1 : 0;
        counts.ModifyAchieveProgress(EMissionRuleType.MedalAchieveBase_ContinuousWin, won, None);
        counts.ModifyAchieveProgress(EMissionRuleType.MedalAchieveBase_ContinuousLose, conclusion.Result == EBattleResult.Lose ? 1 : 0, None);
        counts.ModifyAchieveProgress(EMissionRuleType.MedalAchieveBase_WinWithSpecificChar, won, OriginalOf(own.playerDeck.CharacterCardId));
        if (won == 0) return;
        // Rivals are those of another belongRace. A win needs at least one in the list, as Max
        // fails on an empty sequence of numbers.
        var rivals = battle.battleSetting.playerInfoList.FindAll(info => info.belongRace != own.belongRace);
        counts.ModifyAchieveProgress(EMissionRuleType.MedalAchieveBase_WinWithLastHP, battle.dataModel.players[conclusion.SeatIndex].currentLife, None);
        // Measured against the strongest rival: 30 life against 35 and 28 gives 5. The figure is
        // negative if the winner had more than each of them.
        counts.ModifyAchieveProgress(
            EMissionRuleType.MedalAchieveBase_WinWithHPLessCondition, rivals.Max(static info => info.maxLife) - own.maxLife, None);
        counts.ModifyAchieveProgress(
            EMissionRuleType.MedalAchieveBase_WinWithLvLessCondition, rivals.Max(static info => info.playerAccountLevel) - own.playerAccountLevel, None);
    }

    /// <summary>Missions name the arena's card, which a party card copies.</summary>
    private static string OriginalOf(int card) => $"{BaseCardExcelManager.Instance.OriginalOf(card)?.id ?? card}";

    /// <summary>
    /// SeatIndex must fit both this list and the players of the battle's data model, which
    /// CountAchievements indexes with it too.
    /// </summary>
    private static BattlePlayerInfo InfoOf(Conclusion conclusion) => conclusion.Outcome.Battle.battleSetting.playerInfoList[conclusion.SeatIndex];
}
