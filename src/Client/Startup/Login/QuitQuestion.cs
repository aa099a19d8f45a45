using Engine;

namespace ZarnGame.Client;

/// <summary>The back key's question on a screen that has no way back.</summary>
public static class QuitQuestion
{
    public static void Ask()
    {
        if (Screens.PopupDirectly<TwoButtonPopUpPanel>() is not { } popup) return;
        popup.SetText(Localizer.GetLocalization("UIMainPanel", "QuitGame"));
        popup.ButtonLeftDel = null;
        popup.ButtonRightDel = World.Current.Device.Quit;
    }
}
