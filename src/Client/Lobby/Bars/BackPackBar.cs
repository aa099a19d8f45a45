using Engine;

namespace ZarnGame;

/// <summary>Shows where a reward goes that is no currency: into the backpack, to the heroes or to the shop.</summary>
public class BackPackBar : BorrowedBar
{
    [Part] public SceneObject shopBtn = null!;
    [Part] public SceneObject heroBtn = null!;
    [Part] public SceneObject backpackBtn = null!;

    /// <summary>Switches the named buttons on. Those of flights still under way stay.</summary>
    public void Init(bool showPackBack, bool showHero, bool showShop)
    {
        backpackBtn.Active |= showPackBack;
        heroBtn.Active |= showHero;
        shopBtn.Active |= showShop;
        UpdateUILayoutAndContentSizeFitter.UpdateNestedUI(canvas.Object.Rect);
    }

    public override void OnHide()
    {
        base.OnHide();
        shopBtn.Active = heroBtn.Active = backpackBtn.Active = false;
    }
}
