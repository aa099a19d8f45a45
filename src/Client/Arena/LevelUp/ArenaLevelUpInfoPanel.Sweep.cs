/*
 * Lays the arenas out side by side as pages of one strip and moves the strip behind the window.
 * Sweep takes the place of Present when the popup opens with sweeps set, and ends by running
 * Present, whose ShowLevel hides the strip again.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

// The flight across all arenas, from the lowest to the highest and back to the one just reached.
public partial class ArenaLevelUpInfoPanel
{
    private const float OutwardTime = 5;
    private const float ReturnTime = 1;

    [Part] private RectTransform allMapListTrans = null!;
    [Part] private TutorialMapPrefab mapPrefab = null!;
    [NotCopied] private readonly List<TutorialMapPrefab> tutorialMaps = [];

    private IEnumerator Sweep()
    {
        allMapListTrans.Object.Active = true;
        arenaInfoTransform.Active = false;
        // Rows with a negative minELO get no page. The first and last of the rest are the ends of
        // the flight, so the list has to be in ladder order and not empty.
        var arenas = ArenaExcelManager.Instance.GetListByType(Ladder).FindAll(static arena => arena.minELO >= 0);
        tutorialMaps.Fill(mapPrefab, arenas, (page, arena) =>
        {
            page.Object.Rect.AnchoredPosition = new(PlaceOf(arena.arenaLv), 0);
            page.Init(arena, isReached: arena.arenaLv <= originLv);
        });
        yield return Pan(arenas[0].arenaLv, arenas[^1].arenaLv, OutwardTime);
        yield return Wait.Seconds(0.5f);
        yield return Pan(arenas[^1].arenaLv, originLv, ReturnTime);
        yield return Present();
    }

    private IEnumerator Pan(int fromLevel, int toLevel, float seconds)
    {
        for (var time = 0f; time < seconds; time += Clock.FrameTime)
        {
            // Eases in and out: at a quarter of the time the share is about 0.15, at half 0.5.
            var share = (1 - MathF.Cos(MathF.PI * time / seconds)) / 2;
            // The strip moves against the pages: the page at +3 widths is in view when the strip
            // is at -3.
            allMapListTrans.AnchoredPosition = new(-float.Lerp(PlaceOf(fromLevel), PlaceOf(toLevel), share), 0);
            yield return null;
        }
    }

    private float PlaceOf(int level) => level * mapPrefab.Object.Rect.Width;
}
