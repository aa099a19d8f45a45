using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

// Buttons stand by the heads, on the screen and clear of each other, figures, life bars, the turn plate and the players' blocks.
public partial class PlayerSelectPanelGaiVer2
{
    /// <summary>Between two buttons above each other.</summary>
    public float GAP_BETWEEN_TWO = 3;

    /// <summary>From a head to the centre of its button: life bar and name stay visible between them.</summary>
    public float aboveHead = 104;

    /// <summary>From a head to the centre of its button where something is in the way above it.</summary>
    public Vector2 besideHead = new(200, -50);

    /// <summary>From the top of a head downwards.</summary>
    public Vector2 figureSize = new(100, 140);
    public float MAX_SCREEN_Y = 540;
    public float MIN_SCREEN_Y = -540;

    /// <summary>The centres for buttons over heads on the stage, from the middle of the canvas and in the same order.</summary>
    public List<Vector2> ModifyPosIfTooCloseAndReturnScreenPos_NewVersion(IReadOnlyList<Vector3> heads)
    {
        var canvas = OverlapUIManager.Instance.myCanvas;
        List<Vector2> places = [.. heads.Select(head =>
            StagePlaces.TryGetOnCanvas(head, out var place) ? canvas.Transform.InverseTransformPoint(place).AsVector2() : default)];
        List<SKRect> taken =
        [
            BattleInfoRoot_TurnInfo.AreaOn(canvas.Rect), .. DisplayerHandler.Instance.LifeBarAreas(),
            .. DisplayerHandler.Instance.BlockParts().Select(AreaOf),
            .. places.Select(head => AreaAround(head with { Y = head.Y - (figureSize.Y / 2) }, figureSize)),
        ];
        var cell = playerOptionPrefab.Object.Rect.Size;
        var screen = new SKRect(-canvas.Rect.Width / 2, MIN_SCREEN_Y, canvas.Rect.Width / 2, MAX_SCREEN_Y);
        var centres = places.ToList();
        var middle = places.Select(static head => head.X).DefaultIfEmpty().Average();
        // The highest head goes first: it has the fewest places to choose from.
        foreach (var (index, head) in places.Index().OrderByDescending(static place => place.Item.Y))
        {
            centres[index] = PlacesAround(head, middle).FirstOrDefault(IsFree, head + new Vector2(0, aboveHead));
            taken.Add(AreaAround(centres[index], cell + new Vector2(2 * GAP_BETWEEN_TWO)));
        }
        return Spread(centres);

        bool IsFree(Vector2 centre) => AreaAround(centre, cell) is var area && screen.Contains(area) && !taken.Exists(area.IntersectsWith);
    }

    private static SKRect AreaAround(Vector2 centre, Vector2 size) => SKRect.Create(centre.X - (size.X / 2), centre.Y - (size.Y / 2), size.X, size.Y);

    /// <summary>From the middle of the canvas.</summary>
    private static SKRect AreaOf(RectTransform part)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        part.GetWorldCorners(corners);
        var canvas = OverlapUIManager.Instance.myCanvas.Transform;
        var (one, other) = (canvas.InverseTransformPoint(corners[0]), canvas.InverseTransformPoint(corners[2]));
        return new SKRect(one.X, one.Y, other.X, other.Y).Standardized;
    }

    /// <summary>Where a head's button may stand, the best place first: above, then ever further out beside it.</summary>
    /// <param name="middle">Between all heads: of two neighbours, the left one gets the button on the left.</param>
    private IEnumerable<Vector2> PlacesAround(Vector2 head, float middle)
    {
        yield return head + new Vector2(0, aboveHead);
        var outwards = MathF.CopySign(besideHead.X, head.X - middle);
        var row = playerOptionPrefab.Object.Rect.Height + (2 * GAP_BETWEEN_TWO);
        foreach (var distance in (float[])[1, 1.4f, 1.8f])
        {
            foreach (var down in (float[])[0, row, -row])
            {
                yield return head + new Vector2(distance * outwards, besideHead.Y - down);
                yield return head + new Vector2(-distance * outwards, besideHead.Y - down);
            }
        }
    }

    /// <summary>Lifts each button over those below it, then fits all of them between the screen's edges.</summary>
    public List<Vector2> Spread(List<Vector2> centres)
    {
        if (centres.Count == 0) return [];
        var cell = playerOptionPrefab.Object.Rect.Size;
        var fromBelow = Enumerable.Range(0, centres.Count).OrderBy(place => centres[place].Y).ToList();
        foreach (var (rank, place) in fromBelow.Index())
        {
            var floor = fromBelow.Take(rank).Where(lower => IsOverlap_X(centres[lower], centres[place], cell))
                .Select(lower => centres[lower].Y + cell.Y + GAP_BETWEEN_TWO).DefaultIfEmpty(float.NegativeInfinity).Max();
            centres[place] = centres[place] with { Y = Math.Max(centres[place].Y, floor) };
        }

        var (bottom, top) = (MIN_SCREEN_Y + (cell.Y / 2), MAX_SCREEN_Y - (cell.Y / 2));
        var height = centres.Max(static centre => centre.Y) - centres.Min(static centre => centre.Y);
        var share = height > top - bottom ? (top - bottom) / height : 1;
        var (lowest, highest) = (share * centres.Min(static centre => centre.Y), share * centres.Max(static centre => centre.Y));
        var shift = lowest < bottom ? bottom - lowest : Math.Min(top - highest, 0);
        return [.. centres.Select(centre => centre with { Y = (centre.Y * share) + shift })];
    }

    private static bool IsOverlap_X(Vector2 one, Vector2 other, Vector2 cell) => cell.X >= Math.Abs(one.X - other.X);

    private void InitPlayersData(IReadOnlyList<PlayerBase> players, IReadOnlyList<Vector3> heads)
    {
        PlayerOptions.Make(players, playerOptionPrefab, container!.Transform, allPlayerOptions, static (option, player) => option.Init(player));
        var canvas = OverlapUIManager.Instance.myCanvas.Transform;
        foreach (var (centre, player) in ModifyPosIfTooCloseAndReturnScreenPos_NewVersion(heads).Zip(players))
        {
            allPlayerOptions[player.playerIndex].Transform.Position = canvas.TransformPoint(new(centre, 0));
        }
    }
}
