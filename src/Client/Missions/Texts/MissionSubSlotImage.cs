/*
 * Shows the board slot that the token names, looked up by its text id without parsing, and hides
 * the image if none matches.
 */
using Engine;

namespace ZarnGame.Client;

public class MissionSubSlotImage : MissionSubMessageImageBase
{
    [Part] public Image slotImage = null!;

    public override void Init(MissionSubMessageParam param)
    {
        var slot = MapSlotExcelManager.Instance.GetDataByID(param.param);
        slotImage.Object.Active = slot is not null;
        if (slot is not null) slotImage.Sprite = StaticDataGetter.LoadSlotSprite(slot.iconName);
    }
}
