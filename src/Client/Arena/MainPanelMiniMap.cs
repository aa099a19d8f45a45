/*
 * Shows a rating either at once, through ShowRating, or rolling, through AddELO and
 * AddELOImmediate, where the scrolling number calls RefreshMap for the values it passes.
 * RefreshMap is where the bar, the level text and the map are brought in line with a number.
 * lastLv remembers the arena on show, so that the map and LevelShown change only with the level.
 * Subclasses can choose another ladder and trophy.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The player's rating with its arena's map and the progress to the next arena. All three follow the number while it rolls.</summary>
[NeedsRect]
public class MainPanelMiniMap : Component
{
    [Part] public NotFilledImgProgressBarPanel eloPanel = null!;
    [Part] public UI_ScrollingNumber eloScrol = null!;
    [Part] public Image mapImage = null!;
    [Part] public LocalizationWithParam arenaLvText = null!;
    [Part] public Transform trophyPos = null!;
    [Part] public Animator animForTrophy = null!;

    /// <summary>The map was clicked.</summary>
    public ControlEvent Click = new();

    /// <summary>
    /// Stays 0 until a rating has been shown; OnFrame waits for that before it looks up the arena's
    /// row.
    /// </summary>
    [NotCopied] protected int lastLv;

    /// <summary>Raised with the level whenever another map is shown.</summary>
    public event Action<int>? LevelShown;

    public int CurrentArenaLV => lastLv;

    protected int PlayerELO => arenaType.PlayerRating();

    protected virtual FinalRewardType TrophyType => FinalRewardType.Trophy;

    protected virtual EArenaType arenaType => EArenaType.Standard;

    public static bool ShouldTriggerHigh(int playerELO) => playerELO >= GameDefinitions.Instance.MAIN_TROPHY_SHOW_IDLE_IF_ELO_GREATER;

    public void RefreshMap() => ShowRating(PlayerELO);

    /// <summary>Shows a rating without rolling to it.</summary>
    public void ShowRating(int elo)
    {
        RefreshMap(elo);
        eloScrol.SetNumberForce(elo);
        TriggerTrophyAnimation(ShouldTriggerHigh(elo));
    }

    public void TriggerTrophyAnimation(bool toIdleForHigh) => Trigger(toIdleForHigh ? "IdleForHigh" : "IdleForLow");

    public void ShakeTrophy() => Trigger("ShakeTrophy");

    /// <summary>Lets trophies fly in, then rolls to the new rating.</summary>
    public void AddELO(int newElo, Vector3 startPos, Action? FinishCallback = null) =>
        DisplayerHandler.Instance.CreateConvergenceEffect2(newElo, startPos, trophyPos.Position, TrophyType, () =>
        {
            // The trophies take time to arrive, and the component may be destroyed by then. In
            // that case nothing rolls and FinishCallback doesn't run.
            if (this != null) eloScrol.SetNumber(newElo, OnUpdateNumber: RefreshMap, finishCallBack: FinishCallback);
        });

    public void AddELOImmediate(int newElo) => eloScrol.SetNumber(newElo, OnUpdateNumber: RefreshMap);

    public void OnClick_Map() => Click.Invoke();

    protected override void OnFrame()
    {
        // An arena with several boards shows them in turn. With one board or none, the sprite set
        // by RefreshMap stays.
        if (lastLv > 0 && arenaType.RowOf(lastLv).mapIds is { Count: > 1 } boards) mapImage.Sprite = Ladders.MiniMapInTurn(boards);
    }

    private void RefreshMap(int elo)
    {
        var level = arenaType.LevelOf(elo);
        new RatingBar(eloPanel, arenaType, hasNumberBeside: true).Show(elo, elo);
        arenaLvText.Init($"{level}");
        // The bar above must follow each number, but the map and the event only a new level.
        if (level == lastLv) return;
        // Set before the event is raised, so a listener that reads CurrentArenaLV gets the new
        // level.
        lastLv = level;
        mapImage.Sprite = arenaType.MiniMapOf(level);
        LevelShown?.Invoke(level);
    }

    private void Trigger(string trigger)
    {
        // A trigger that comes while the animator is inactive is dropped, not kept for later.
        if (animForTrophy.IsActiveAndEnabled) animForTrophy.SetTrigger(trigger);
    }
}
