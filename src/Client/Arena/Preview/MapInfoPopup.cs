/*
 * Looks up an arena setting by its id and shows its name and board. The id must be set before the
 * popup opens, because the show animation's start reads it.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Shows the board of an event before its battle.</summary>
public class MapInfoPopup : UIPopupBase
{
    [Part] private ArenaMapView map = null!;
    [Part] private Text mapNameText = null!;
    [NotCopied] private int arenaSettingExcelID;

    public void SetArenaExcelDataID(int arenaSettingExcelID) => this.arenaSettingExcelID = arenaSettingExcelID;

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        ShowArenaInfo();
    }

    public void ShowArenaInfo()
    {
        // An unknown id leaves the name and the map as they were.
        if (ArenaSettingExcelManager.Instance.GetDataByID(arenaSettingExcelID) is not { } look) return;
        mapNameText.Content = look.arenaStyleName;
        map.Show(look);
    }

    public void Onclick_ClosePopup() => Screens.ClosePopupDirectly<MapInfoPopup>();
}
