using Engine;

namespace ZarnGame.Client;

/// <summary>A small button with the player's skin of a wonder at its highest level. It opens the choice of skins.</summary>
[NeedsRect]
public class WonderSkinSelector : Component
{
    [Part] private Image wonderIcon = null!;
    [Part] private Image typeIcon = null!;
    [Part] private Text nameText = null!;
    [NotCopied] private WonderExcelEntity wonderExcel = null!;

    public void SetData(WonderExcelEntity wonder)
    {
        wonderExcel = wonder;
        nameText.Content = wonder.wonderName;
        LoadImages();
    }

    public void LoadImages()
    {
        typeIcon.Sprite = StaticDataGetter.LoadWonderIcon(wonderExcel.iconName);
        if (WonderSkins.Pictures(WonderSkins.InUse(WonderSkins.TypeOf(wonderExcel))) is [.., var highest]) wonderIcon.Sprite = highest;
    }

    public void OnClick() => WonderSkins.OpenPopup(WonderSkins.TypeOf(wonderExcel), LoadImages);
}
