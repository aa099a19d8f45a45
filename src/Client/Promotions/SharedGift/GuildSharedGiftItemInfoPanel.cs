/*
 * Fills a popup with the promotion text and reward icons of one gift row; given null, Init returns
 * early and the former content stays.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Says what a union gift brings each member.</summary>
public class GuildSharedGiftItemInfoPanel : UIPopupBase
{
    [Part] private Text promoteText = null!;
    [Part] private SharedGiftIcons icons = null!;

    public void Init(UnionSharedGiftExcelEntity? shareGiftExcel)
    {
        if (shareGiftExcel is null) return;
        promoteText.Content = shareGiftExcel.LocalizePromotionWord;
        icons.AssignIcon(shareGiftExcel);
    }

    public void Onclick_Close() => this.CloseAndRun(null);
}
