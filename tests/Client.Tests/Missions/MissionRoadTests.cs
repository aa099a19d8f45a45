/*
 * Plays the mission features of the lobby by clicking their buttons: daily quests and gifts, the
 * crown chest, login calendars and achievements. The constructor logs a player in and opens the
 * main panel, and the tests then change data directly to reach the state they need. Several tests
 * move the date or restart the game before they check, so that the result covers the change of day
 * and the data after a new start. The helpers at the end click by name and carry a chest's reveal
 * through to its end.
 */
using Engine;
using Morvia.Game.Entity;
using Morvia.Game.EntityData;

namespace ZarnGame;

public sealed class MissionRoadTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly TestPlayer ann;

    /// <summary>
    /// xUnit builds a new instance for each test case, so no case sees the date or the data that
    /// another has changed.
    /// </summary>
    public MissionRoadTests()
    {
        ann = game.LogIn(AccountStage.WeekOld);
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        ann.WaitFor<MainPanel>();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void QuestsAndGiftsFillTheChestAndTheDayTurnsWithThePopupOpen()
    {
        // Both amounts are read from the reward tables. If the chest needed 100 points, the gift
        // gave 10 and the quest 20, the player would start at 70, reach 80 with the gift and 100
        // with the quest.
        int gift = PointsOf("Gift1"), quest = PointsOf("Easy1");
        var needed = ann.Read(() => Of(EMissionType.MissionChest).Single().GetRequrieProgress());
        // Both together fill the bar exactly.
        ann.Change(data => data.playerDBEntity!.MissionPoint = needed - gift - quest);
        Click("Quests");
        var quests = ann.WaitFor<MainQuestPanel>();
        var gifts = quests.GetComponentInChildren<DailyFreePanel>(includeInactive: true)!.gifts;
        Click(gifts[0].Object);
        Click(quests.dailyNormalButtons[2].Object);
        Assert.True(Of(EMissionType.DailyNormal)[2].isCheck);
        Click("Swap");
        Click(ann.WaitFor<RenewNormalMissionPanel>().freeRenewPanel);
        ann.WaitFor<MainQuestPanel>();
        // Gives the first quest the reward whose points were counted as quest above. With another
        // reward the sum would miss the chest's mark, and the wait below could run out.
        ann.Change(static data => data.missionController!.GetMissionsByType(EMissionType.DailyNormal).Values.First().rewardId = "Easy1");
        Click(quests.dailyNormalButtons[0].Object);
        Click("Collect");
        Assert.True(quests.dailyNormalWaitButton!.Object.Active);
        ann.WaitFor(() => quests.missionChestButton!.canCollectBG.Active, "the points have filled the bar");

        Click(quests.missionChestButton!.Object);
        FinishReveal();
        // The points were exactly enough, so the chest must leave 0; a point counted twice would
        // show up here as a remainder.
        Assert.Equal($"0/{needed}", quests.missionChestButton.progressBar.pieceText!.Content);

        // The panel stays open while the day turns, so the list has to renew itself without being
        // opened again.
        game.MoveDate(TimeSpan.FromDays(1));
        ann.WaitFor(() => !quests.dailyNormalWaitButton.Object.Active, "the new day's mission is listed");
        Click(gifts[0].Object);
        ann.Host.PressBack();
        game.Restart();
        // The first gift was collected on both days. One finished gift and exactly its points
        // remain, because the chest used up the first day's points and the new day began with
        // fresh gifts.
        Assert.Equal([true, false, false], Of(EMissionType.DailyFree).Select(static gift => gift.isFinish));
        Assert.Equal(gift, ann.Data.playerDBEntity!.MissionPoint);

        int PointsOf(string reward) => game.Server.AmountOf(RewardType.missionPoint, () => MissionRewardExcelManager.Instance.GetDataByID(reward)!.contentList);
    }

    [Fact]
    public void TheCrownALoginGiftAndAMedalAreCollectedFromTheLobby()
    {
        ann.Change(static data =>
        {
            var missions = data.missionController!;
            var crown = missions.GetMissionsByType(EMissionType.CrownChest).Values.Single();
            crown.progress = crown.GetRequrieProgress();
            // The mission is read back below with [^1], as the last of its type, which is what the
            // highest possible key is for.
            var chests = new PlayerMissionDBEntity { Key = int.MaxValue, mission_type = EMissionType.DailyNormal, mission_id = "OpenChests" };
            missions.AddNewMission(chests);
        });
        ann.Do(static () =>
        {
            MainPanel.Loaded!.SaveDamageMission(100, 5000);
            MainPanel.Loaded.OnShowOver();
        });
        var button = ann.Host.Find("Crown").GetComponent<MainPanel_CrownChestButton>()!;
        // The running bar is awaited before the hint, so the test also proves that the animation
        // took place.
        ann.WaitFor(() => button.progressBarIsRunning, "the damage flies in");
        ann.WaitFor(() => button.redHint!.Active, "the crown is full");
        Click("Crown");
        FinishReveal();
        Assert.True(button.txtRefreshCountDown.Object.Active);
        // Collecting the crown counts as one opened chest for the mission added above.
        Assert.Equal(1, Of(EMissionType.DailyNormal)[^1].progress);

        foreach (var calendar in (string[])["Daily", "Festival"])
        {
            Click(calendar);
            Click("Collect");
            ann.Host.PressBack();
            ann.Host.Wait(0.4);
        }
        Assert.Equal((1, 1), (ann.Data.playerReceiveLoginRewardData!.Count, ann.Data.playerReceiveLoginActivityRewardData.Count));

        ann.Do(PlayerInfoPanel.OpenOwn);
        // The strip is fetched before the achievement is collected, and the last check reads this
        // same object. It must therefore drop its "no medal" text while its panel is already
        // loaded.
        var strip = ann.WaitFor<PlayerInfoPanel>().GetComponentInChildren<PlayerInfoMedal>()!;
        Click("Achievements");
        var popup = ann.WaitFor<AchievementPopup>();
        Click("MedalsTab");
        Assert.True(popup.medalShow.noMedalText.ActiveInHierarchy);
        Click("AchievementsTab");
        Click(popup.AchievementListSubPanel.allItems[0].button.Object);
        ann.WaitFor<SingleRewardPopupV2>();
        Assert.Equal(["Arena3"], ann.Data.playerMedals.Keys);
        Assert.Equal((false, false), (strip.noMedalText.Active, strip.redHint.Active));
    }

    /// <summary>
    /// The calendar is opened after midnight, before midnight, or before midnight with the link
    /// down while the day changes. In the last two cases the collect button belongs to a popup
    /// opened the day before.
    /// </summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void AGameLeftOpenOvernightGetsTheNextWelcomeGift(bool areGiftsOpen, bool isLinkDown)
    {
        // With the count equal to the next index no older gift is waiting, so the new day owes
        // exactly one. At 7 and 7, midnight raises the count to 8 and the gift collected is that
        // of day 8.
        ann.Change(static data => data.playerDBEntity!.loginDaysCount = data.missionChain![EMissionChainType.LoginNthDayReward].NextReceiveProgressIndex);
        var days = ann.Data.playerDBEntity!.loginDaysCount;

        if (areGiftsOpen) Click("Daily");
        ann.Links.IsOffline = isLinkDown;
        if (isLinkDown) ann.CutLink();
        // Moves to one minute past the server's next midnight: from 15:00 that is 9 hours and 1
        // minute.
        game.MoveDate(game.Server.Now.Date.AddDays(1).AddMinutes(1) - game.Server.Now);
        ann.Host.Wait(10);
        ann.Links.IsOffline = false;
        ann.WaitUntilOnline();
        ann.Host.Wait(1);
        if (!areGiftsOpen) Click("Daily");
        Click("Collect");
        game.Restart();

        Assert.Equal((days + 1, days + 1), (ann.Data.playerDBEntity!.loginDaysCount, Assert.Single(ann.Data.playerReceiveLoginRewardData!).dayOfReward));
    }

    [Fact]
    public void TheCrownsTipLetsBattlesCountForIt()
    {
        // The flag is cleared first, as the final check could otherwise pass without the tip ever
        // being shown.
        ann.Change(static data =>
        {
            data.playerChest!.Clear();
            data.ClearFlag(PlayerData.SkipFirstVisits);
            data.ClearFlag(ApplyBattleConclusionGOP.CrownExplainedFlag);
        });
        ann.Do(TutorialRuntimeManager.StaticRecheckTutorial);
        ann.Host.Wait(2);

        ann.Host.PressBack();
        // Closing the tip sends the flag to the server, so the stored data is read after the
        // answers are in.
        ann.WaitForAnswers();

        Assert.True(ann.Stored.HasFlag(ApplyBattleConclusionGOP.CrownExplainedFlag));
    }

    /// <summary>
    /// Reads the missions anew at each call and copies them into a list, which lets the tests pick
    /// them by index.
    /// </summary>
    private List<PlayerMissionDBEntity> Of(EMissionType type) => [.. ann.Data.missionController!.GetMissionsByType(type).Values];

    private void Click(string name) => Click(ann.Host.Find(name));

    private void Click(SceneObject target)
    {
        ann.Host.Click(target);
        ann.Host.Wait(0.5);
    }

    /// <summary>
    /// Follows a chest from landing to closed panel. The skip button can't be clicked before it is
    /// active, and going back has to wait for the finish page; at the end no chest may be left
    /// marked as being opened.
    /// </summary>
    private void FinishReveal()
    {
        var reveal = ann.WaitFor<GetRewardPanel>();
        ann.WaitFor(() => reveal.skipButton.Object.ActiveInHierarchy, "the chest has landed");
        Click(reveal.skipButton.Object);
        ann.WaitFor(() => reveal.myState == GetRewardPanel.ChestState.FinishPage, "all is revealed");
        ann.Host.PressBack();
        ann.Host.Wait(0.6);
        Assert.Null(ann.Data.ChestBeingOpened);
    }
}
