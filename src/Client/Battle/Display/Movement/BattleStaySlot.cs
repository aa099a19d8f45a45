using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>The picture of the slot on which a player stays, over their token.</summary>
public class BattleStaySlot : Component
{
    /// <summary>Over the token's feet, on the screen.</summary>
    private const float Height = 400;

    /// <summary>The template draws below its own place, which may therefore be this far above the screen.</summary>
    private const float Overhang = 20;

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
        picture.SetData(MapSlotExcelManager.Instance.GetDataByID(effect.GetType().Name)?.iconName ?? "");
        if (ScreenPoints.ToLocal(layer, ScreenPoints.FromWorld(character.Transform.Position, Camera.Main),
            OverlapUIManager.Instance.myCanvas.Camera, out var place))
            picture.Object.Rect.AnchoredPosition = place with { Y = Math.Min(place.Y + Height, layer.Object.Rect.Height / 2 + Overhang) };
        return picture;
    }
}
