using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The lobby's button for the crown chest: the crown mission's progress, or the time until the next mission.</summary>
public class MainPanel_CrownChestButton : ButtonAnimationComponent_WithLevel
{
    [Part] public Image imgChest = null!;
    [Part] public Animator chestAnim = null!;
    [Part] public Slider progressBar = null!;
    [Part] public Text txtRefreshCountDown = null!;
    [Part] public List<SceneObject> subsctipionObjs = [];
    [Part] public SceneObject infoAnchor = null!;
    [Part] public UI_ScrollingNumber fakeScrolling = null!;
    [Part] public Text gainText = null!;

    [NotCopied] public PlayerMissionDBEntity? mission;

    /// <summary>Called when the time for a new crown mission has come, so that the owner can fetch it.</summary>
    [NotCopied] public Action? NewMissionDue;
    [NotCopied] private DateTime? nextUpdateTime;

    public bool isMissionFinish => mission is not null && mission.progress >= mission.GetRequrieProgress();

    /// <summary>While it is set, the owner calls <see cref="SetMissionData"/> instead of <see cref="SetData"/>.</summary>
    [field: NotCopied]
    public bool progressBarIsRunning { get; private set; }

    /// <param name="overrideProgress">Shown instead of the mission's own progress unless it is negative.</param>
    public void SetData(PlayerMissionDBEntity? mission, int overrideProgress = -1)
    {
        if (!GetIsPassingUnlock()) return;
        this.mission = mission;
        progressBar.Object.Active = mission is not null;
        txtRefreshCountDown.Object.Active = mission is null;
        gainText.Content = "";
        nextUpdateTime = mission is null ? DailyRoutineExcelManager.Instance.GetNextUpdateTime(DailyRoutineExcelManager.NewMissions) : null;
        if (mission is not null) fakeScrolling.SetNumberForce(overrideProgress < 0 ? mission.progress : overrideProgress);
        SetDataProgressBar(overrideProgress < 0 ? mission?.progress ?? 0 : overrideProgress);
        if (GetChestData().mainExcel is { } type) imgChest.Sprite = StaticDataGetter.LoadUIChestSprite(type.closeImageName);
        CrownMissionLook.ShowPrivilege(subsctipionObjs);
        ShowRedHint();
    }

    public void SetMissionData(PlayerMissionDBEntity? mission) => this.mission = mission;

    /// <summary>Lets the gain fly in from a world position, and counts the bar up when it arrives.</summary>
    public void AddProgress(int beforeProgress, int afterProgress, Vector3 startPos)
    {
        progressBarIsRunning = true;
        ForceCloseRedHint();
        fakeScrolling.SetNumberForce(beforeProgress);
        SetDataProgressBar(beforeProgress);
        var flight = DisplayerHandler.Instance.CreateConvergenceEffect2(
            afterProgress - beforeProgress, startPos, imgChest.Transform.Position, FinalRewardType.DamageMissionPoint, CountUp,
            overrideSprite: GameSprites.Get("Sprite/Reveal/Crown"));
        if (flight == null) CountUp();

        void CountUp()
        {
            gainText.Content = $"+{afterProgress - beforeProgress}";
            if (Object.ActiveInHierarchy) chestAnim.SetTrigger("Hop");
            fakeScrolling.SetNumber(afterProgress, OnUpdateNumber: SetDataProgressBar, finishCallBack: FinishCheck);
        }
    }

    public void ShowRedHint() => ShowHint(isMissionFinish);

    public void ForceCloseRedHint() => ShowHint(false);

    public bool GetIsPassingUnlock() => GetPressEnable();

    /// <summary>A record of the crown chest for <see cref="ChestInfoForCrownPanel"/>.</summary>
    public ChestDBEntity GetChestData() => new()
    {
        ChestTypeID = GameDefinitions.Instance.CROWN_CHEST_TYPE_NAME,
        ArenaLv = Math.Max(1, mission?.rewardArenaLv ?? Player.playerDBEntity?.ArenaLV ?? 0),
    };

    protected override void OnDisabled()
    {
        base.OnDisabled();
        progressBarIsRunning = false;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (nextUpdateTime is not { } due) return;
        var remaining = due - TimeControl.GetNowTime();
        if (remaining >= TimeSpan.Zero)
        {
            txtRefreshCountDown.Content = TimeControl.GetTimeFormatShort(remaining, showZero: true);
            return;
        }
        var next = DailyRoutineExcelManager.Instance.GetNextUpdateTime(DailyRoutineExcelManager.NewMissions);
        nextUpdateTime = next > TimeControl.GetNowTime() ? next : null;
        NewMissionDue?.Invoke();
    }

    private void SetDataProgressBar(int progress)
    {
        if (mission is not null) progressBar.Value = PieceProgressBarPanel.ShareOf(progress, mission.GetRequrieProgress());
    }

    /// <summary>Ends the count and shows the mission as it is.</summary>
    public void FinishCheck()
    {
        progressBarIsRunning = false;
        SetData(mission);
    }
}
