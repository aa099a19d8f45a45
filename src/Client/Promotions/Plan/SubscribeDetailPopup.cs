/*
 * Shows the subscription's details and passes a confirmed purchase back to whoever opened it. Open
 * gives the popup its action and slot through Init before showing it, so the buttons and text are
 * ready when it appears. OnClick_PressButton closes the popup and runs the stored action, while
 * Onclick_Close drops it.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Explains the plan, its terms and its price. Its button buys through the opener's action, which asks nothing more.</summary>
public class SubscribeDetailPopup : UIPopupBase
{
    private const string subscripDesID = "SubscribeDetailContent";
    private const string subscripDesPointcardID = "SubscribeDetailPointCardContent";

    [Part] private Text detailText = null!;
    [Part] private List<SubscribeButtonBase> buttons = [];
    [Part] private SceneObject termsButton = null!;
    [Part] private SceneObject privacyButton = null!;

    [NotCopied] private Action? OnPressButtonCallback;
    [NotCopied] private ShopSlotDBEntity? slot;

    private static GameDefinitions Settings => GameDefinitions.Instance;

    public static void Open(Action buy, ShopSlotDBEntity slot)
    {
        Screens.GetPopup<SubscribeDetailPopup>().Init(buy, slot);
        Screens.PopupDirectly<SubscribeDetailPopup>();
    }

    public override void OnShow()
    {
        base.OnShow();
        IgnorePressesUntilPause();
    }

    public void Init(Action? buy, ShopSlotDBEntity slot)
    {
        OnPressButtonCallback = buy;
        this.slot = slot;
        RefreshButtonAndSetSubscriptionData();
        SetDetailString();
    }

    /// <summary>
    /// Replaces only the action and the text. The slot and the buttons stay as the last Init left
    /// them.
    /// </summary>
    public void InitWithComtent(Action? buy, string content)
    {
        OnPressButtonCallback = buy;
        detailText.Content = content;
    }

    public void RefreshButtonAndSetSubscriptionData()
    {
        // The slot may still be null here; the buttons then ignore the call.
        foreach (var button in buttons) button.Init(slot);
        // A link's button is hidden when the settings hold no address for it.
        termsButton.Active = Settings.URL_TERMS_OF_SERVICE != "";
        privacyButton.Active = Settings.URL_PRIVACY_POLICY != "";
    }

    /// <summary>
    /// Both checks are needed for the point card text: boughtSubscription looks at the billing type
    /// alone, so it can also return a record whose time is over. Both texts get the same arguments,
    /// in this order.
    /// </summary>
    public void SetDetailString() => detailText.Content = ShopText.Of(
        SubscribeButtonBase.hasBought && SubscribeButtonBase.boughtSubscription is not null ? subscripDesPointcardID : subscripDesID,
        Settings.URL_TERMS_OF_SERVICE, Settings.URL_PRIVACY_POLICY, $"{slot?.CurrentPrice}");

    /// <summary>Closes first, so that the rewards are seen.</summary>
    public void OnClick_PressButton()
    {
        // The plan is checked again at the press, since it may have been bought after the buttons
        // were drawn.
        if (IsOpen && !SubscribeButtonBase.hasBought) this.CloseAndRun(OnPressButtonCallback);
    }

    public void Onclick_Close() => this.CloseAndRun(null);

    public void OnClick_Privacy() => Object.World.Device.OpenAddress(Settings.URL_PRIVACY_POLICY);

    public void OnClick_TermsOfService() => Object.World.Device.OpenAddress(Settings.URL_TERMS_OF_SERVICE);
}
