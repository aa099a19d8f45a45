using Engine;

namespace ZarnGame.Client;

/// <summary>The info popup of a hero: their figure, numbers, two skills, level-up, rewards and skins.</summary>
public class CharCardInfoPanel : CardInfoPopupBase
{
    [Part] public Text nameText = null!;
    [Part] public RarityTag rarityTag = null!;
    [Part] public Text lvNumber = null!;
    [Part] public CharCardInfoPanel_Rig rig = null!;
    [Part] public PieceProgressBarPanel charBar = null!;
    [Part] public Text cardLevelUp_AccountLimit = null!;
    [Part] public SingleSoulResourceButton soulButton = null!;
    [Part] public Image skinIconImage = null!;
    [Part] public SceneObject redHintForCharSkin = null!;

    [Part] public TabButtonInUnion infoTab = null!;
    [Part] public TabButtonInUnion activeTab = null!;
    [Part] public TabButtonInUnion passiveTab = null!;
    [Part] public TabButtonInUnion unlockTab = null!;
    [Part] public TabButtonInUnion expertTab = null!;
    [Part] public CharCardInfoPanel_InfoPanel infoPanel = null!;
    [Part] public CharCardInfoPanel_ActivePanel activePanel = null!;
    [Part] public CharCardInfoPanel_PassivePanel passivePanel = null!;
    [Part] public CharCardInfoPanel_UnlockPanel unlockPanel = null!;
    [Part] public CharCardInfoPanel_ExpertPanel expertPanel = null!;
    public CharCardPage defaultOpenTab = CharCardPage.Active;

    [NotCopied] public readonly InfoPopupManager popupManager = new();

    public enum CharCardPage
    {
        Info = 0,
        Active = 1,
        Passive = 2,
        Unlock = 3,
        Expert = 4,
    }

    /// <summary>The hero is the enemy of a solo battle, whose life is a fixed text.</summary>
    public bool CheatingForSingleBattle { get; private set; }

    /// <summary>The record has too few pieces to play the hero, or the player has none.</summary>
    public bool IsInactive => cardDeckPanelState == CardDeckPanelState.Normal && cardController.cardInfo.IsCardNotActiveYet();

    protected override InfoPage DefaultPage => PageOf(defaultOpenTab);

    /// <summary>Call it before showing the popup, or use <see cref="CardInfoPopups"/>. An open popup shows the hero at once.</summary>
    public void PreInit(NewCardController card, CardDeckPanelState cardDeckPanelState, bool CheatingForSingleBattle = false)
    {
        this.CheatingForSingleBattle = CheatingForSingleBattle;
        Bind(card, cardDeckPanelState);
    }

    public void SwitchPanel(CharCardPage page) => Open(PageOf(page));

    public void UpdateUnlockPanelPage()
    {
        unlockPanel.Init(CardId);
        unlockTab.UpdateRedHint(CardUtility.CardHasUnReceivedUnlockReward(CardId));
    }

    public void UpdateExpertPanelPage()
    {
        CheckNeedToShowExpertTabIfTabActive(expertTab);
        expertPanel.Init(CardId);
        expertTab.UpdateRedHint(CardUtility.CardHasUnReceivedExpertPointReward(CardId));
    }

    public void UpdateChangeSkinRedHint() => redHintForCharSkin.Active = CardUtility.CharHasNewSkin(CardId);

    /// <summary>Shows the active skin on the skin button and on the figure.</summary>
    public void RefrshCharSkinIcon()
    {
        var skin = Player.GetNowActiveCharSkinID(CardId);
        skinIconImage.Sprite = StaticDataGetter.LoadRoleToken(CardId, skin);
        if (IsShow) rig.CreateRig(CardId, getNowCanvasOrder(), cardDeckPanelState == CardDeckPanelState.Normal ? skin : "");
    }

    public void Onclick_SkinButton()
    {
        Screens.GetPopup<ChangeCharSkinPopup>().Init(CardId);
        Screens.PopupDirectly<ChangeCharSkinPopup>();
    }

    /// <summary>The figure is sorted by the popup's canvas order, which is only known now.</summary>
    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        RefrshCharSkinIcon();
    }

    protected override void SetCard()
    {
        unlockTab.Object.Active = ClientDataController.Instance.clientLocalData.OpenEmoteFunction;
        base.SetCard();
        RefrshCharSkinIcon();
    }

    protected override UICardInfoBase CreateBehavior() => new UICharCardInfo(this, CheatingForSingleBattle);

    protected override void UpdateRewardPages()
    {
        UpdateUnlockPanelPage();
        UpdateExpertPanelPage();
        UpdateChangeSkinRedHint();
    }

    /// <summary>The piece bar, the soul counter and the account level notice already show the reason.</summary>
    protected override void ExplainRefusal(GameOPResultCode reason) { }

    protected override void OnCreated()
    {
        base.OnCreated();
        AddPage(infoTab, infoPanel);
        AddPage(activeTab, activePanel);
        AddPage(passiveTab, passivePanel);
        AddPage(unlockTab, unlockPanel);
        AddPage(expertTab, expertPanel);
    }

    private InfoPage PageOf(CharCardPage page) => page switch
    {
        CharCardPage.Info => infoPanel,
        CharCardPage.Passive => passivePanel,
        CharCardPage.Unlock => unlockPanel,
        CharCardPage.Expert => expertPanel,
        _ => activePanel,
    };
}
