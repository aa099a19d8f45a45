/*
 * Fills one page of the strip that ArenaLevelUpInfoPanel moves past the window: map, heading and a
 * short row of unlocks that can't be clicked.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>One arena in the sweep across the ladder, with a few of its unlocks.</summary>
[NeedsRect]
public class TutorialMapPrefab : Component
{
    private const int ShownUnlocks = 4;

    public SKColor darkColor = new(0xFF9C90C8);

    [Part] private Image map = null!;
    [Part] private ArenaHeading centerPanel = null!;
    [Part] private ArenaUnlockRow unlockList = null!;

    public void Init(ArenaExcelEntity arena, bool isReached)
    {
        map.Sprite = arena.arenaType.MiniMapOf(arena.arenaLv);
        // With arena 2 reached, pages up to 2 get white and those from 3 on get darkColor.
        map.Color = isReached ? SKColors.White : darkColor;
        centerPanel.Show(arena.arenaType, arena.arenaLv);
        unlockList.Show(arena.arenaType, arena.arenaLv, canClick: false, originLv: -1, ShownUnlocks);
    }
}
