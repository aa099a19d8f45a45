using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// The running text: the server's dynamic announcements, one after another with a gap between them. It is seen in the lobby; one that has
/// just arrived also passes once over whatever is on screen.
/// </summary>
public class RunHorseBar : UIBarBase
{
    private const int LobbyOrder = 2;

    /// <summary>Over other screens and popups the strip moves up to the window's edge, clear of their tabs and titles.</summary>
    private const float RiseToEdge = 34;

    /// <summary>The client's clock lacks the time that the login's answer took, so a notice that begins now may lie in its future.</summary>
    private static readonly TimeSpan ClockTolerance = TimeSpan.FromSeconds(2);

    [Part] public MovingTextTest movingText = null!;
    [Part] public CanvasGroup canvasGroup = null!;

    /// <summary>Seconds since the last text left the strip.</summary>
    [NotCopied] private float waitTime;
    [NotCopied] private List<string> nowEntity = [];
    [NotCopied] private bool isNews;

    public override bool isImportant => true;

    public override bool isVeryImportant => true;

    private static float Gap => GameDefinitions.Instance.RUNHORSE_GAP_TIME;

    /// <param name="isNews">The last announcement has just arrived, and comes next.</param>
    public static void Refresh(bool isNews)
    {
        var screens = Screens;
        if (!screens.IsPanelExist<RunHorseBar>() && RunningTexts().Count == 0) return;
        var bar = screens.GetPanel<RunHorseBar>(EUIPanelType.Bar);
        var hasChanged = bar.RecheckAnnouncement(startsWithLast: isNews);
        bar.isNews |= isNews && hasChanged;
        if (bar.nowEntity.Count > 0 && !bar.IsOpen) bar.Show();
    }

    /// <summary>The texts of the announcements that run now, in the player's language.</summary>
    public static List<string> RunningTexts()
    {
        var (player, now) = (Player, TimeControl.GetNowTime());
        return
        [
            .. from entry in player.currentAnnouncement ?? []
               where entry.startTime <= now + ClockTolerance && now <= entry.endTime
               let text = Localizer.LanguageName switch { "en" => entry.contentEn, "zh" => entry.contentZh, "cn" => entry.contentCn, _ => "" }
               where text != ""
               select text.WithWeeklyTimes(entry.startTime, entry.endTime),
        ];
    }

    /// <summary>A text has left the strip.</summary>
    public void FinishOneEntity()
    {
        waitTime = 0;
        isNews = false;
        RecheckAnnouncement(startsWithLast: false);
    }

    protected override void OnFrame()
    {
        if (!IsShow) return;
        waitTime = Math.Min(waitTime + Clock.FrameTime, Gap);
        var screens = Screens;
        var isSeen = waitTime >= Gap && (isNews || screens.currentPanel is MainPanel);
        canvasGroup.Alpha = isSeen ? 1 : 0;
        movingText.Enabled = isSeen;
        if (!isSeen) return;
        setCanvasOrder(isNews ? getPresaveCanvasOrder() : LobbyOrder);
        var coversSomething = isNews && (screens.currentPanel is not MainPanel || screens.currentPopup != null);
        canvasGroup.Object.Rect.AnchoredPosition = new Vector2(0, coversSomething ? RiseToEdge : 0);
        if (movingText.nowState == MovingTextTest.NowMovingState.Waiting) movingText.nowState = MovingTextTest.NowMovingState.PrepareFinish;
    }

    /// <summary>An unchanged list goes on where it is.</summary>
    /// <returns>Whether the list has changed.</returns>
    private bool RecheckAnnouncement(bool startsWithLast)
    {
        var entries = RunningTexts();
        if (entries.SequenceEqual(nowEntity)) return false;
        if (entries.Count > nowEntity.Count) waitTime = Gap;
        nowEntity = entries;
        if (entries.Count == 0) Hide();
        else movingText.Init(entries, startsWithLast ? entries.Count - 1 : 0);
        return true;
    }
}
