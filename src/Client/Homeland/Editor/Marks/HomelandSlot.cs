using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The mark of one cell of the homeland. It is disabled, and so costs no frame step, unless a colour is pending.</summary>
public class HomelandSlot : QuibSlot
{
    public SKColor matGrey = new(0xFF, 0xFF, 0xFF, 0x40);
    public SKColor matRed = new(0xFF, 0x2E, 0x40, 0xB0);
    public SKColor matBlue = new(0x2E, 0x8C, 0xFF, 0xB0);
    public SKColor matBlack = new(0x2B, 0x1A, 0x4F, 0x70);
    public SKColor matNotShow = SKColors.Transparent;

    public int slot_X { get; private set; }
    public int slot_Y { get; private set; }

    public override void SetToZarnGamePosition(int x, int y)
    {
        slot_X = x;
        slot_Y = y;
        SetToHomeLandPosition(x, y);
    }

    public override void SetColorDirect(EQuibSlotColor color)
    {
        Enabled = false;
        backMesh.Color = color switch
        {
            EQuibSlotColor.NotShow => matNotShow,
            EQuibSlotColor.Grey => matGrey,
            EQuibSlotColor.Blue => matBlue,
            EQuibSlotColor.Red => matRed,
            EQuibSlotColor.Black => matBlack,
            _ => backMesh.Color,
        };
    }
}
