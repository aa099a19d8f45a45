/*
 * Previews the skin in use for one wonder and lists the skins to choose from. SetData stores the
 * wonder's type and the caller's callback, and RefreshPanel draws both halves. When an item
 * reports that its skin was put in use, SetSkinCallback draws everything again and then tells the
 * caller.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Shows the skin of a wonder that is in use at all its levels, and the other skins to choose from.</summary>
public class ChangeWonderSkinPopup : UIPopupBase
{
    [Part] private List<SingleWonderSkinItem> singleItemList = [];
    [Part] private List<Image> skinList = [];
    [Part] private Text skinNameText = null!;
    [Part] private Text wonderNameText = null!;
    [NotCopied] private Action? onChangeSkinCallback;
    private EWonderType currentType;

    public void SetData(EWonderType type, Action? callback)
    {
        currentType = type;
        onChangeSkinCallback = callback;
        wonderNameText.Content = WonderExcelManager.Instance.GetDataByID($"{type}")?.wonderName ?? "";
        RefreshPanel();
    }

    public void RefreshPanel()
    {
        SetSkinInUse();
        SetSingleButtons();
    }

    public void OnClick_Close() => Screens.ClosePopupDirectly<ChangeWonderSkinPopup>();

    public override void OnPress_SmartphonePrev() => OnClick_Close();

    private void SetSkinInUse()
    {
        var skin = WonderSkins.InUse(currentType);
        var pictures = WonderSkins.Pictures(skin);
        foreach (var (index, image) in skinList.Index())
        {
            // With 3 pictures and 5 images, the last two are hidden and get no sprite.
            image.Object.Active = index < pictures.Count;
            image.Sprite = pictures.ElementAtOrDefault(index);
        }
        skinNameText.Content = skin?.skinName ?? "";
    }

    private void SetSingleButtons()
    {
        // Skins not owned are listed only if their row says so. The default skin comes first and
        // the rest keep their table order, as the sort is stable. Items beyond the list get null
        // and become spare places.
        var skins = WonderSkinExcelManager.Instance.GetList()
            .Where(skin => skin.wonderType == currentType && skin.enable && (skin.showIfNotHave || WonderSkins.IsOwned(skin)))
            .OrderByDescending(skin => skin.isDefaultSkin)
            .ToList();
        foreach (var (index, item) in singleItemList.Index()) item.SetData(skins.ElementAtOrDefault(index), SetSkinCallback);
    }

    private void SetSkinCallback(WonderSkinExcelEntity skin)
    {
        // The server's answer can arrive after the popup has been destroyed; then there is nothing
        // left to redraw.
        if (this == null) return;
        RefreshPanel();
        onChangeSkinCallback?.Invoke();
    }
}
