/*
 * Takes a new player through the lobby, its popups and two neighbouring panels, and hands each as
 * a pair of open and close actions to ScreenOpening. Then the lobby is left to rest, and the time
 * and the allocations of a drawn frame are averaged. All openings share one world and manager, so
 * each close action has to bring back the lobby for the next.
 */
using Morvia.Game.EntityData;
using ZarnGame;
using static ZarnGame.Game.ThreadClock;

/// <summary>What the lobby costs the main thread: its first and later openings, those of its popups, and a frame at rest.</summary>
internal static class LobbyFrames
{
    private const int RestFrames = 600;

    public static void Measure()
    {
        BenchStart.LikeTheGame();
        using var world = BenchStart.MakeWorld();
        var player = BenchStart.NewPlayer();
        var manager = BenchStart.Enter(player);
        using var screen = new BenchScreen();

        Opening(nameof(MainPanel), () => manager.ShowPanel<MainPanel>(), () => manager.HidePanel<MainPanel>());
        // The line above ends with the panel's close action, so it is shown again as the ground on
        // which the popups open.
        manager.ShowPanel<MainPanel>();
        Opening(nameof(PlayerInfoPanel), PlayerInfoPanel.OpenOwn, manager.ClearPopUp);
        Opening(nameof(BackPackPopup), () => manager.PopupDirectly<BackPackPopup>(), manager.ClearPopUp);
        Opening(nameof(MainQuestPanel), () => manager.PopupDirectly<MainQuestPanel>(), manager.ClearPopUp);
        Opening(nameof(LoginNthDayRewardPanel), () => manager.PopupDirectly<LoginNthDayRewardPanel>(), manager.ClearPopUp);
        // Filling the popup belongs to the action and so to what is measured, here and wherever
        // SetData or Init follows.
        Opening(nameof(AchievementPopup), () => manager.PopupDirectly<AchievementPopup>()!.SetData(null, isMe: false), manager.ClearPopUp);
        Opening(nameof(RookiesPromotePopup), () => manager.PopupDirectly<RookiesPromotePopup>(), manager.ClearPopUp);
        Opening(nameof(AccumulatedPaymentRewardPopup), () => manager.PopupDirectly<AccumulatedPaymentRewardPopup>()!.Init(null), manager.ClearPopUp);
        Opening(nameof(OptionsPanel), () => manager.PopupDirectly<OptionsPanel>(), manager.ClearPopUp);
        Opening(nameof(AnnouncementPopup), () => manager.PopupDirectly<AnnouncementPopup>(), manager.ClearPopUp);
        // Panels are left by showing the lobby's panel again, not by ClearPopUp, which serves the
        // popups. They also get 10 frames instead of 2.
        Opening(nameof(DoubleNewMatchMakingPanel), () => manager.ShowPanel<DoubleNewMatchMakingPanel>(), () => manager.ShowPanel<MainPanel>(), frames: 10);
        Opening(nameof(ArenaInfoPanel), () => manager.ShowPanel<ArenaInfoPanel>(), () => manager.ShowPanel<MainPanel>(), frames: 10);
        Opening(nameof(MatchIsMakingPanel), () => manager.PopupDirectly<MatchIsMakingPanel>(), manager.ClearPopUp);
        var chest = new ChestDBEntity { ChestTypeID = "magic", ArenaLv = 6 };
        // The chest and its content are made before the actions that show them, so that drawing
        // the rewards does not count as opening a popup.
        var content = FinalRewardFunction.GetFromChest(ChestRewardFunction.CreateNewChest_FromPreset("magic", 6, player).GetEssentialData(), null)!;
        Opening(nameof(ChestInfoPanel), () => manager.PopupDirectly<ChestInfoPanel>()!.Init(manager.Object, chest, default, default), manager.ClearPopUp);
        Opening(nameof(GetRewardPanel), () => GetRewardPanel.ShowRewards(content), manager.ClearPopUp);

        // Five seconds of world time pass first, so that the last popup's closing is not counted
        // as rest.
        Draw(frames: 300);
        // Counts what this thread has allocated so far, whether or not it was collected since, so
        // the difference is right even if a collection runs in between. Other threads are left
        // out.
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        var rest = Time(() => Draw(RestFrames));
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        // The bytes are divided as whole numbers: 1,500 bytes over 600 frames show as 2.
        Console.WriteLine($"a frame at rest, with a canvas to draw on: {rest / RestFrames:0.000} ms, {allocated / RestFrames} bytes");

        void Opening(string name, Action open, Action close, int frames = 2) => ScreenOpening.Report(world, name, open, close, frames);

        void Draw(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                screen.Draw(world);
            }
        }
    }
}
