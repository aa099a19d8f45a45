/*
 * Fills the popup with one widget per portrait row and sends the clicked row's id to the server.
 * InitData builds the widgets and has to be called once the popup is opened, as PlayerInfoPanel
 * does. A click goes through OnClick_Portrait, which closes the popup without waiting for an
 * answer.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The portraits that the player may use: the default ones, then those they have earned. A click chooses one.</summary>
public class ChangePortraitPanel : UIPopupBase
{
    [Part] public ChangePortraitPrefab portraitPre = null!;
    [NotCopied] private readonly List<ChangePortraitPrefab> portraits = [];

    public void InitData()
    {
        var (player, table) = (Player, ProfilePhotoExcelManager.Instance);
        // OfType skips nulls, so an owned photo whose id has no table row is left out.
        var owned = (player.playerProfilePhoto ?? []).Values.Select(photo => table.GetDataByID(photo.ProfilePhotoID)).OfType<ProfilePhotoExcelEntity>();
        portraits.Fill(portraitPre, [.. table.GetDefautltPhotoList().Union(owned)], (widget, row) =>
        {
            widget.SetData(row, () => OnClick_Portrait(row.Id));
            widget.ShowSelectedImg(row.Id == player.playerDBEntity!.PortraitID);
        });
    }

    public void OnClick_Portrait(int portraitId)
    {
        // A click that arrives after closing sends no request.
        if (!IsOpen) return;
        ConnectionController.Instance.SendChangePlayerPortraitRequest(portraitId);
        OnClick_Close();
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<ChangePortraitPanel>();
}
