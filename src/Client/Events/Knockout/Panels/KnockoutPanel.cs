using Engine;
using static ZarnGame.Client.KnockoutUI;

namespace ZarnGame.Client;

/// <summary>A full screen of the tournament, under its top bar.</summary>
public class KnockoutPanel : UIPanelBase
{
    [Part] protected KO_TopArea topArea = null!;

    /// <summary>A watched battle or a replay comes back to the panel as it was.</summary>
    public override bool isImportant => true;

    public override void OnShow()
    {
        base.OnShow();
        Screens.Hide(nameof(PortraitAndLevelBar));
        Screens.Hide(nameof(NewPlayerDataBarPanel));
    }

    public override void OnPress_SmartphonePrev() => OnClick_PrevPage();

    public virtual void OnClick_PrevPage() => Screens.GoBack(this);
}
