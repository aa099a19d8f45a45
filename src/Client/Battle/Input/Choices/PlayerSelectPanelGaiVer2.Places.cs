using System.Numerics;
using Engine;

namespace ZarnGame;

// Buttons stand over the heads, but not over each other, and always on the screen.
public partial class PlayerSelectPanelGaiVer2
{
    /// <summary>Between two buttons above each other.</summary>
    public float GAP_BETWEEN_TWO = 3;

    /// <summary>From a head to the centre of its button: life bar and name stay visible between them.</summary>
    public float aboveHead = 104;

    /// <summary>From a head to the centre of its button where the turn plate is in the way.</summary>
    public Vector2 besideHead = new(200, -50);
    public Vector2 turnPlateSize = new(280, 66);
    public float MAX_SCREEN_Y = 540;
    public float MIN_SCREEN_Y = -540;

    /// <summary>The centres for buttons over heads on the stage, from the middle of the canvas and in the same order.</summary>
    public List<Vector2> ModifyPosIfTooCloseAndReturnScreenPos_NewVersion(IReadOnlyList<Vector3> heads)
    {
        var canvas = OverlapUIManager.Instance.myCanvas;
        return Spread([.. heads.Select(head =>
            StagePlaces.TryGetOnCanvas(head, out var place) ? NextTo(canvas.Transform.InverseTransformPoint(place)) : default)]);
    }

    private Vector2 NextTo(Vector3 head)
    {
        var half = playerOptionPrefab.Object.Rect.Size / 2;
        var above = new Vector2(head.X, Math.Min(head.Y + aboveHead, MAX_SCREEN_Y - half.Y));
        var belowPlate = MAX_SCREEN_Y - turnPlateSize.Y - half.Y;
        var coversPlate = above.Y > belowPlate && Math.Abs(above.X) < (turnPlateSize.X / 2) + half.X;
        return coversPlate ? new(head.X + MathF.CopySign(besideHead.X, head.X), Math.Min(head.Y + besideHead.Y, belowPlate)) : above;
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
