/*
 * Builds a CurrencyEntry for coins, diamonds and souls from the bar's parts and feeds it the
 * current player's amounts. OnCreated subscribes to the data controller, whose report of a
 * complete change leads through OnPlayerChanged to UpdatePlayerInfo while the bar is open. The
 * resource screens are held per world, and the level strip and the single-currency bar read them
 * here too. The single-currency bar also uses the static helpers Explain and StartOf.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The player's coins, diamonds and souls at the top of the main screens. Rewards land here.</summary>
public partial class NewPlayerDataBarPanel : BorrowedBar
{
    [Part] public LifeTimeScrollingNumberPanel lifeTimeAddMoney = null!;
    [Part] public LifeTimeScrollingNumberPanel lifeTimeAddDiamond = null!;
    [Part] public LifeTimeScrollingNumberPanel lifeTimeAddCredit = null!;
    [Part] public UI_ScrollingNumber moneyScroll = null!;
    [Part] public UI_ScrollingNumber diamondScroll = null!;
    [Part] public UI_ScrollingNumber soulScroll = null!;
    [Part] public SceneObject cashObject = null!;
    [Part] public SceneObject cashImg = null!;
    [Part] public SceneObject diamondObject = null!;
    [Part] public SceneObject diamondImg = null!;
    [Part] public SceneObject soulObject = null!;
    [Part] public SceneObject soulImg = null!;
    [Part] public ButtonAnimationComponent addMoneyBtn = null!;
    [Part] public ButtonAnimationComponent addDimondBtn = null!;
    [Part] public ButtonAnimationComponent addSoulBtn = null!;

    /// <summary>Where the descriptions appear, in the order of <see cref="infoIdList"/>.</summary>
    public List<RectTransform> infoList = [];
    /// <summary>
    /// Paired with infoList by index: entry 1, "CashDesc", appears at infoList[1]. Reordering one
    /// list alone puts texts in the wrong places.
    /// </summary>
    public List<string> infoIdList = ["EXPDesc", "CashDesc", "DiamondDesc", "SoulDesc", "GachaTicketDesc"];
    [NotCopied] private List<ButtonAnimationComponent_WithLevel>? mLevelButtons;
    [NotCopied] private ClientDataController? data;

    private static readonly WorldLocal<IResourceScreens?> ScreensOfWorld = new();

    /// <summary>
    /// The first read creates a LobbyResourceScreens and keeps it, unless another object was
    /// assigned before. A later assignment takes effect for the reads that follow it.
    /// </summary>
    public static IResourceScreens ResourceScreens { get => ScreensOfWorld.Value ??= new LobbyResourceScreens(); set => ScreensOfWorld.Value = value; }

    protected override bool StaysShown => true;

    private CurrencyEntry Money => new(moneyScroll, cashImg.Transform, lifeTimeAddMoney, this);

    private CurrencyEntry Diamonds => new(diamondScroll, diamondImg.Transform, lifeTimeAddDiamond, this);

    /// <summary>
    /// The gain text of the souls is lifeTimeAddCredit, whatever its name suggests.
    /// </summary>
    private CurrencyEntry Souls => new(soulScroll, soulImg.Transform, lifeTimeAddCredit, this);

    /// <summary>Shows the amounts that the player has now. They roll when the bar can be seen.</summary>
    public void UpdatePlayerInfo()
    {
        // Read once, so that the three amounts and the level come from the same object.
        var screens = ResourceScreens;
        Money.Show(screens.Player.AccountMoney, IsShow);
        Diamonds.Show(screens.Player.AccountDiamond, IsShow);
        Souls.Show(screens.Player.AccountSoul, IsShow);
        screens.RefreshLevel();
    }

    /// <summary>
    /// Switches visibility only and leaves the amounts alone. A list with just Diamond hides coins
    /// and souls; an empty one hides all three.
    /// </summary>
    public void ShowBar(IReadOnlyCollection<FinalRewardType> barList)
    {
        cashObject.Active = barList.Contains(FinalRewardType.Money);
        diamondObject.Active = barList.Contains(FinalRewardType.Diamond);
        soulObject.Active = barList.Contains(FinalRewardType.Soul);
    }

    public void OnClick_AddMoneyButton() => Screens.GoToShop(EShopPanelAction.GoToGold);

    public void OnClick_AddDiamondButton() => Screens.GoToShop(EShopPanelAction.GoToDiamond);

    /// <summary>Souls are sold beside the coins.</summary>
    public void OnClick_AddSoulButton() => Screens.GoToShop(EShopPanelAction.GoToGold);

    /// <summary>
    /// The index goes into both lists, so with the default ids it must be from 0 to 4, and infoList
    /// must be filled that far.
    /// </summary>
    public void OnClick_ResourceBar(int i) => Explain(infoList[i], infoIdList[i]);

    public override void OnShowOver()
    {
        base.OnShowOver();
        // Searched once and kept, with inactive buttons included, so that one hidden at the first
        // showing is still refreshed later. Buttons added under the bar after that are not found.
        mLevelButtons ??= Object.GetComponentsInChildren<ButtonAnimationComponent_WithLevel>(includeInactive: true);
        foreach (var button in mLevelButtons) button.RefreshLevel(out _);
    }

    protected override void LieAbove(UIPopupBase? popup)
    {
        base.LieAbove(popup);
        // While the bar lies above a popup, the ways into the shop are hidden; null brings all
        // three back.
        addMoneyBtn.Object.Active = addDimondBtn.Object.Active = addSoulBtn.Object.Active = popup is null;
    }

    /// <summary>
    /// Keeps the controller it subscribed to, so that OnDestroyed leaves that very object even if
    /// Instance has changed by then.
    /// </summary>
    protected override void OnCreated() => (data = ClientDataController.Instance).Changed += OnPlayerChanged;

    protected override void OnDestroyed()
    {
        // Still null if OnCreated never ran.
        if (data is not null) data.Changed -= OnPlayerChanged;
    }

    /// <summary>Whoever changes an amount lets it fly here, but after a reconnect the whole player may be another.</summary>
    private void OnPlayerChanged(PlayerChange change)
    {
        if (IsOpen && change == PlayerChange.All) UpdatePlayerInfo();
    }

    internal static void Explain(RectTransform place, string id)
    {
        var manager = Screens;
        // Text and place are set before ShowBar, so the description never appears with those of an
        // earlier click.
        manager.GetPanel<DescriptionPopup>(EUIPanelType.Bar).Init(place, Localizer.GetLocalization("UIResourceBar", id), EShowDirection.CopyTarget);
        manager.ShowBar<DescriptionPopup>();
    }

    /// <summary>Where something was earned: the given place, else where the player has just pressed.</summary>
    internal static Vector3 StartOf(bool hasoriginPos, Vector3 worldPos)
    {
        // The flag decides, not the vector, so the zero point is a valid place when the flag is
        // true.
        if (hasoriginPos) return worldPos;
        var canvas = Screens.myCanvas;
        // The pointer is given in points of the screen, while rewards fly between places of the
        // world, hence the conversion over the canvas and its camera.
        ScreenPoints.ToWorld(canvas.Rect, World.Current.Input.PointerPosition, canvas.Camera, out var pressed);
        return pressed;
    }
}
