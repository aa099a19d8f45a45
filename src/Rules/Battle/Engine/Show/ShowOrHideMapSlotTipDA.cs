/*
 * Names the slot by its table id, not by a position on the board, and says whether its tip is
 * shown.
 */
namespace ZarnGame;

public class ShowOrHideMapSlotTipDA : DisplayActionBase
{
    public string slotExcelId;
    public bool isShow;

    public ShowOrHideMapSlotTipDA(string slotExcelId, bool isShow)
    {
        this.slotExcelId = slotExcelId;
        this.isShow = isShow;
    }
}
