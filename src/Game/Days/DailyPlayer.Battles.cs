/*
 * Plays the battles of a simulated player's day: ladder, story and campaigns. PlayLadder and
 * PlayCampaign choose the hero with ChangeHero and leave the battle to Fight, which talks to the
 * server through the client, counts the battle in battlesToday and lets its time pass. PlayLadder
 * fills up what the day still lacks and sets the count back to 0, so battles fought after it count
 * towards the next ladder.
 */
namespace ZarnGame.Game;

public sealed partial class DailyPlayer
{
    private const int BattlesOfHalfAnHour = 9;

    /// <summary>The crown chest asks for damage with certain heroes.</summary>
    private const int BattlesForTheCrown = 2;

    private static readonly TimeSpan TimeOfABattle = TimeSpan.FromMinutes(4);

    /// <summary>
    /// Throws if no row of the table fits.
    /// </summary>
    private static string Skill => AI_PersonalityExcelManager.Instance.GetList()
        .First(static row => row is { isOpen: true, classExcelID: "Standard", AIUsingCardType: EAIUsingCardType.UsingCardWithMaxEfficiency }).personalityID;

    private int battlesADay;
    private int battlesToday;

    /// <summary>
    /// With 9 battles a day and 6 already fought, 3 would be left, but half of 9 rounded up, 5, are
    /// played. A refused battle uses up its turn as well.
    /// </summary>
    private void PlayLadder()
    {
        var own = Deck.CharacterCardId;
        // Events take the place of some of the ladder's battles, but not of all.
        for (var left = Math.Max(battlesADay - battlesToday, (battlesADay + 1) / 2); left > 0; left--)
        {
            if (left == BattlesForTheCrown && CrownHero() is { } hero) ChangeHero(hero);
            Fight("ladder", new StartMatchmakingRequest(Deck.Key, EGameMode.PvP, []));
            OpenChests();
        }
        ChangeHero(own);
        battlesToday = 0;
    }

    /// <summary>
    /// The highest card the player has among the heroes that the crown chests name. Heroes without
    /// a card come through as null and lose to any other; if there are only those, the result is
    /// null and the hero stays.
    /// </summary>
    private int? CrownHero() => Known.missionController!.GetMissionsByType(EMissionType.CrownChest).Values
        .SelectMany(static crown => crown.getIntIdFromParam()).Select(hero => Known.playerCard!.GetValueOrDefault(hero))
        .MaxBy(static card => card?.CardLevel)?.CardID;

    /// <returns>False if the server refuses to start it.</returns>
    private bool Fight(string source, StartMatchmakingRequest request)
    {
        var answer = client.Ask<StartMatchmakingResponse>(request);
        if (!answer.ResultCode.IsGeneralSuccsess())
        {
            report.Count($"{source} refused with {answer.ResultCode}");
            return false;
        }
        // The room's id and password come with this event, not with the answer, and entering needs
        // both.
        var room = client.WaitFor<StartMatchmakingEvent>().roomSetting!;
        server.PlayBattleOf(client.Key, Skill);
        client.Do(new EnterBattleRoomRequest(room.roomId, room.password, client.Key));
        client.WaitFor<FinishBattleEvent>();
        client.Do(new PlayerLeaveBattleRoomRequest());
        battlesToday++;
        Pass(TimeOfABattle);
        Book(source);
        return true;
    }

    /// <summary>The next stage of the story, or else the next campaign.</summary>
    private void PlayStory()
    {
        var stage = PvEStoryModeStageExcelManager.Instance.GetList().Find(stage =>
            PvESeriesDataExcelManager.Instance.GetDataByID(stage.seriesID)?.CheckUnlock(Known) == true && stage.IsCurrentFor(Known));
        // One campaign at most is played per call. On Thursdays the story rests even if a stage is
        // open, which gives the other campaigns a turn.
        if (stage is not null && Weekday != DayOfWeek.Thursday) PlayCampaign("Story", stage.CampaignExcel!);
        else if (IsUnlocked("campaign") && CampaignExcelManager.Instance.GetList().Find(IsDue) is { } campaign) PlayCampaign("Campaigns", campaign);
    }

    /// <summary>
    /// Campaigns that belong to a story stage are left out, since PlayStory reaches them through
    /// their stage.
    /// </summary>
    private bool IsDue(CampaignExcelEntity campaign) =>
        campaign is { isOpening: true, IsTutorial: false, StandsInForArenaBattle: false }
        && campaign.IsOpenFor(Known) && !Known.hasCompleteCampaign(campaign.id)
        && PvEStoryModeStageExcelManager.Instance.GetStoryStageByCampaign(campaign.id) is null;

    private void PlayCampaign(string name, CampaignExcelEntity campaign)
    {
        report.Meet(name);
        // 0 means that the campaign prescribes no hero. The own one is read before the change, to
        // be put back even after a refusal.
        int own = Deck.CharacterCardId, hero = campaign.CustomFightExcel?.CustomFightPlayerExcel_Self?.characterIdConstrain ?? 0;
        if (hero > 0) ChangeHero(hero);
        if (Fight(name, new StartMatchmakingRequest(Deck.Key, EGameMode.BattleCampaign, [campaign.id]))) report.Join(name);
        if (hero > 0) ChangeHero(own);
    }

    private void ChangeHero(int hero)
    {
        var deck = Deck;
        // A missing card gives null, which also differs from false, so only a hero whose card is
        // there and active gets past this.
        if (deck.CharacterCardId == hero || Known.playerCard!.GetValueOrDefault(hero)?.ThisIsCharCardAndNotActiveYet() != false) return;
        deck.CharacterCardId = hero;
        client.Do(new ModifyDeckRequest(deck));
        known = null;
    }

    /// <summary>
    /// A feature without a row in the table counts as locked.
    /// </summary>
    private bool IsUnlocked(string feature) => SystemConstraintExcelManager.Instance.GetDataByID(feature)?.CheckIfPlayerQualified(Known) == true;
}
