/*
 * Holds one cell's place and slot type, and shows both the slot's picture and an arrow for the way
 * onward. Clicks go to the delegate from init together with the button itself, so one handler can
 * serve many cells.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Unseen;

/// <summary>One cell in the map editor's grid.</summary>
public class MapSlotButton : Component
{
    public int x;
    public int y;
    public MapSlotEffectBase? slotType;
    [Part] public Button btn = null!;
    [Part] public Image dirImage = null!;
    public Action<MapSlotButton>? onClickDelegate;

    /// <summary>
    /// Stores the values without changing the picture; SetSlotType and DeleteMapSlot do that.
    /// </summary>
    public void init(int x, int y, MapSlotEffectBase? slotType, Action<MapSlotButton>? onClickDelegate)
    {
        this.x = x;
        this.y = y;
        this.slotType = slotType;
        this.onClickDelegate = onClickDelegate;
    }

    public void SetSlotType(MapSlotEffectBase slotType)
    {
        this.slotType = slotType;
        Show(StaticDataGetter.LoadSlotSprite(SlotFaces.RowOf(slotType).textureName));
    }

    public void DeleteMapSlot()
    {
        slotType = null;
        Show(StaticDataGetter.LoadAsset<Sprite>("MapEditor", "Roll-00"));
    }

    public void Select() => dirImage.Color = SKColors.White;

    public void Unselect() => dirImage.Color = SKColors.Blue;

    /// <summary>Shows the way that leads on from here.</summary>
    public void SetDirectionImage(EDirection dir)
    {
        dirImage.Object.Active = true;
        // A quarter turn about z for each step from Up through Left and Down to Right. NaN marks
        // any other value, for which the image appears but keeps its last angle.
        var turn = dir switch
        {
            EDirection.Up => 0f,
            EDirection.Left => 90,
            EDirection.Down => 180,
            EDirection.Right => 270,
            _ => float.NaN,
        };
        if (!float.IsNaN(turn)) dirImage.Transform.LocalEulerAngles = new(0, 0, turn);
    }

    /// <summary>
    /// Back to blue as well, so that the image isn't still marked as selected when it is next
    /// shown.
    /// </summary>
    public void ResetDirectionImage()
    {
        Unselect();
        dirImage.Object.Active = false;
    }

    public void OnClick() => onClickDelegate?.Invoke(this);

    private void Show(Sprite sprite)
    {
        // Without an Image on the button, slotType still changes but the picture doesn't.
        if (btn.GetComponent<Image>() is { } image) image.Sprite = sprite;
    }
}
