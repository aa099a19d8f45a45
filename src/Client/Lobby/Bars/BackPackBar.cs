using Engine;

namespace ZarnGame.Client;

/// <summary>Shows where a reward goes that is no currency: into the backpack, to the heroes or to the shop.</summary>
public class BackPackBar : BorrowedBar
{
    [Part] public SceneObject shopBtn = null!;
    [Part] public SceneObject heroBtn = null!;
    [Part] public SceneObject backpackBtn = null!;
    [Part] public SceneObject PayRankBtn = null!;
    [Part] public SceneObject subscriptionBtn = null!;

    /// <summary>Switches the named buttons on. Those of flights still under way stay.</summary>
    public void Init(bool showPackBack, bool showHero, bool showShop)
    {
        Update_PayRank();
        Update_Subscription();
        backpackBtn.Active |= showPackBack;
        heroBtn.Active |= showHero;
        shopBtn.Active |= showShop;
        UpdateUILayoutAndContentSizeFitter.UpdateNestedUI(canvas.Object.Rect);
    }

    public void Update_PayRank() => PayRankBtn.Active =
        Player is { haveFirstRechargeGiftMission: false, current_PayRankLeaderBoard: not null };

    public void Update_Subscription() => subscriptionBtn.Active = GameDefinitions.Instance.IS_SUBSCRIPTION_OPEN;

    public override void OnHide()
    {
        base.OnHide();
        shopBtn.Active = heroBtn.Active = backpackBtn.Active = false;
    }
}
