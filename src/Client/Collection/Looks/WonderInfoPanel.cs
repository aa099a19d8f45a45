using Engine;

namespace ZarnGame.Client;

/// <summary>A wonder's entry of the collection as a popup.</summary>
public class WonderInfoPanel : UIPopupBase
{
    [Part] private WonderInAllPanel entry = null!;

    public void Init(WonderExcelEntity wonder) => entry.Init(wonder);

    public void OnClick_Close() => Screens.ClosePopupDirectly<WonderInfoPanel>();

    public override void OnPress_SmartphonePrev() => OnClick_Close();
}
