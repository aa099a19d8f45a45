/*
 * Places, turns, colours and sorts the picture of one decoration. Placed ones are set up by
 * SetOneDecoData and previews by Init; both begin with Show, which stores the row, corner and
 * facing, derives the middle and requests the picture. The later steps read these fields, so Show
 * has to come first. Subclasses override the steps for layer, colour and movement.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>The view of one decoration: a placed one, or the editor's preview.</summary>
public class BattleDecoration_Base : Component
{
    /// <summary>
    /// Euler angles in degrees. The floor renderers and the island use them too, which keeps these
    /// flat pictures parallel.
    /// </summary>
    public static readonly Vector3 FacingCamera = new(36, 315, 0);

    /// <summary>
    /// Out of 255, so about 39 % opaque. Covers also uses it as its threshold: fainter pixels don't
    /// count as hiding anything.
    /// </summary>
    private const byte HalfAlpha = 100;

    /// <summary>The placement's <see cref="PlayerUsingDecoDBEntity.playerUsingDecoKey"/>.</summary>
    public int buildingIndex;
    public int layerIndex;
    [Part] public Transform movableTransform = null!;

    /// <summary>Turned round to mirror the picture.</summary>
    public SceneObject? rendererOB;
    public SpriteRenderer? spriteRenderers;
    public BoxCollider? collider;

    /// <summary>
    /// The corner of the footprint, in cells. The middle is derived from it and the facing, and may
    /// lie on a half cell, so the three must change together.
    /// </summary>
    [NotCopied] public Vector2 cornorPos;
    [NotCopied] public Vector2 middleZarnPos;
    [NotCopied] public EDecoFaceDir faceDir;
    [NotCopied] public HomeLandFacilityExcelEntity excel = null!;
    [NotCopied] public bool useHalfClear;

    protected bool IsTurned => faceDir is EDecoFaceDir.FaceLeft or EDecoFaceDir.FaceRight;

    /// <summary>Sets up a preview.</summary>
    public void Init(HomeLandFacilityExcelEntity row, Vector2 corner, EDecoFaceDir facing)
    {
        Show(row, corner, facing, halfClear: false);
        SetInitColor();
        // Show only calculates the middle; this call also moves the view there.
        Rotate(facing);
    }

    public virtual void SetOneDecoData(PlayerUsingDecoDBEntity record, bool halfClear)
    {
        // The record must have a row. CreateDecoObject skips those without one.
        Show(record.excel!, new(record.cornerPointZarnCordX, record.cornerPointZarnCordY), record.faceDir, halfClear);
        buildingIndex = record.playerUsingDecoKey;
        layerIndex = record.layerIndex;
        // A building sorts itself by its middle, which Show has just set.
        SetLayer(layerIndex);
        SetSpriteRotate();
        // The colour depends on the place, and on a board that already stands it is set at once.
        SetInitColor();
    }

    public virtual void SetOneHomeDecoPos(Vector2 corner)
    {
        cornorPos = corner;
        middleZarnPos = excel.GetMiddlePos((int)corner.X, (int)corner.Y, faceDir);
        MoveToMiddle();
    }

    /// <summary>Turns it about its middle, which moves by half a cell where the new footprint would lie between cells.</summary>
    public virtual void Rotate(EDecoFaceDir facing)
    {
        faceDir = facing;
        var middle = middleZarnPos;
        // In steps of half a cell, a fractional sum means that just one coordinate lies on a half
        // cell. Turning changes which one: (3.5, 2) becomes (4, 1.5), and the next turn gives
        // (3.5, 2) again. For (3.5, 2.5) the sum is whole and nothing moves.
        if (!float.IsInteger(middle.X + middle.Y)) middle += float.IsInteger(middle.X) ? new Vector2(-.5f, .5f) : new Vector2(.5f, -.5f);
        cornorPos = excel.GetCornerPos(middle.X, middle.Y, facing);
        // Derived again from the whole-numbered corner, so that the two agree.
        middleZarnPos = excel.GetMiddlePos((int)cornorPos.X, (int)cornorPos.Y, facing);
        SetSpriteRotate();
    }

    public virtual void SetSpriteRotate()
    {
        MoveToMiddle();
        if (rendererOB != null) rendererOB.Transform.LocalRotation = Rotations.FromEuler(0, IsTurned ? 180 : 0, 0);
    }

    public Vector2 GetBuildingScale() => excel.GetBuildingScale(faceDir);

    public virtual void SetLayer(int order)
    {
        if (spriteRenderers != null) spriteRenderers.Order = order;
    }

    /// <summary>
    /// Without an override, a preview keeps the order of its template.
    /// </summary>
    public virtual void SetFakeLayer(int order) { }

    public virtual void SetInitColor() => SetToFullColor();

    public void SetToFullColor() => SetAlpha(byte.MaxValue);

    public void SetToHalfAlpha() => SetAlpha(HalfAlpha);

    public void SetToClear() => SetAlpha(0);

    /// <summary>Whether it hides a part of any slot's face on the screen.</summary>
    public virtual bool IsOverlapBattleSlot()
    {
        const float Reach = 3;
        // The slot's middle and the corners of a square with sides of 6 around it. One covered
        // point of one slot is enough.
        Vector3[] probes = [default, new(Reach, 0, Reach), new(Reach, 0, -Reach), new(-Reach, 0, Reach), new(-Reach, 0, -Reach)];
        return ClientBattleControllerBase.Instance is { } battle && battle.slotBehaTable.Values
            .SelectMany(static column => column.Values).Any(slot => probes.Any(probe => Covers(slot.Transform.Position + probe)));
    }

    /// <summary>Whether an opaque pixel of its picture is seen at this point of the stage.</summary>
    public bool Covers(Vector3 point)
    {
        if (spriteRenderers == null || spriteRenderers.Sprite is not { } sprite) return false;
        var seen = BoardSpace.At(point - spriteRenderers.Transform.Position);
        // Picture pixels per unit of board space. With 100 pixels per unit, a unit length of 50
        // and a scale of 2, it would be 1.
        var scale = sprite.PixelsPerUnit / BoardSpace.UnitLength / spriteRenderers.Transform.LocalScale.X;
        // Counted from the pivot, and mirrored when the picture is turned round.
        var x = sprite.Area.Left + sprite.Area.Width * sprite.Pivot.X + (IsTurned ? -seen.X : seen.X) * scale;
        // The pivot is measured from the bottom, while pixel rows count downwards. In an area from
        // 0 to 200 with a pivot of 0.25, the pivot lies on row 150.
        var y = sprite.Area.Bottom - sprite.Area.Height * sprite.Pivot.Y + seen.Y * scale;
        return sprite.Area.Contains(x, y) && sprite.Texture.OpacityAt(x, y) > HalfAlpha;
    }

    protected void MoveToMiddle() => movableTransform.LocalPosition = BattleDisplayUtilities.getPositionByHomeSlot(middleZarnPos.X, middleZarnPos.Y);

    protected void Sort(SortingLayerNames sorting, int order, LayerIndex layer)
    {
        if (spriteRenderers != null)
        {
            spriteRenderers.SortingLayer = $"{sorting}";
            spriteRenderers.Order = order;
        }
        Object.SetLayerRecursively_Morvia((int)layer);
    }

    private void Show(HomeLandFacilityExcelEntity row, Vector2 corner, EDecoFaceDir facing, bool halfClear)
    {
        excel = row;
        cornorPos = corner;
        faceDir = facing;
        useHalfClear = halfClear;
        middleZarnPos = row.GetMiddlePos((int)corner.X, (int)corner.Y, facing);
        // Added once; later calls reuse it.
        if (collider == null && rendererOB != null) collider = rendererOB.AddComponent<BoxCollider>();
        if (spriteRenderers == null) return;

        // A shift needs at least three numbers and a scale at least one; otherwise the template's
        // own values stay.
        if (row.ShiftOfImage is [var x, var y, var z, ..]) spriteRenderers.Transform.LocalPosition = new(x, y, z);
        if (row.ScaleOfPrefab is [var scale, ..]) spriteRenderers.Transform.LocalScale = new(scale);
        AsyncDataGetter.Load_Homeland_Entity_SpriteWithAsync(row.EntityImage, sprite =>
        {
            // The picture may come later, when the renderer may be gone.
            if (spriteRenderers != null) spriteRenderers.Sprite = sprite;
        });
    }

    private void SetAlpha(byte alpha)
    {
        if (spriteRenderers != null) spriteRenderers.Color = SKColors.White.WithAlpha(alpha);
        // An invisible decoration can't be hit.
        if (collider != null) collider.Enabled = alpha > 0;
    }
}
