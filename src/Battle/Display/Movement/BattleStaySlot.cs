using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>The picture of the slot on which a player stays, over their token.</summary>
public class BattleStaySlot : Component
{
    /// <summary>From the token's feet to the picture's centre, on the screen.</summary>
    private static readonly Vector2 OverName = new(0, 276);

    /// <summary>The same where the screen's edge or the turn plate leaves no room above.</summary>
    private static readonly Vector2 BesideFigure = new(130, 90);

    /// <summary>A wonder's picture has room for its flag around it.</summary>
    private static readonly Vector2 WonderSize = new(112, 112);

    [Part] public Image slotImage = null!;

    /// <summary>A name without picture changes nothing.</summary>
    public void SetData(string spriteName)
    {
        if (StaticDataGetter.FindAsset<Sprite>("Sprite/Slot/", spriteName) is { } sprite) slotImage.Sprite = sprite;
    }

    /// <returns>null if there is no canvas to show it on.</returns>
    public static BattleStaySlot? Show(MapSlotEffectBase effect, BattleCharacter character)
    {
        if (DisplayerHandler.Instance.UI_Parent is not { } layer || StaticDataGetter.LoadBattlePrefab(nameof(BattleStaySlot)) is not { } template) return null;
        var picture = SceneObject.Instantiate(template, layer).GetComponent<BattleStaySlot>()!;
        if (WonderAt(effect) is { } wonder)
        {
            picture.slotImage.Sprite = wonder;
            picture.slotImage.Object.Rect.Size = WonderSize;
        }
        else picture.SetData(MapSlotExcelManager.Instance.GetDataByID(effect.GetType().Name)?.iconName ?? "");
        if (ScreenPoints.ToLocal(layer, ScreenPoints.FromWorld(character.Transform.Position, Camera.Main),
            OverlapUIManager.Instance.myCanvas.Camera, out var place)) picture.StandAt(place, layer.Object.Rect);
        return picture;
    }

    /// <summary>The wonder that goes into action there, in its owner's colours.</summary>
    private static Sprite? WonderAt(MapSlotEffectBase effect) => effect is MapSlotEffect_Wonder site
        && ClientBattleControllerBase.Instance?.getWonder(site.linkWonderId) is { } view && view != null ? view.Picture : null;

    private void StandAt(Vector2 feet, RectTransform screen)
    {
        var (above, half) = (feet + OverName, Object.Rect.Size / 2);
        var area = new SKRect(above.X - half.X, above.Y - half.Y, above.X + half.X, above.Y + half.Y);
        var hasRoom = above.Y + half.Y <= screen.Height / 2 && !area.IntersectsWith(BattleInfoRoot_TurnInfo.AreaOn(screen));
        Object.Rect.AnchoredPosition = hasRoom ? above : feet + BesideFigure with { X = MathF.CopySign(BesideFigure.X, feet.X) };
    }
}
