using Engine;

namespace ZarnGame.Battle;

/// <summary>Explains what the player holds a finger on: a card, a slot or a wonder.</summary>
public class BattlePopupInfoPanel : UIPopupBase
{
    /// <summary>Tells the tutorial that the player has found the explanations.</summary>
    private const string LookedUpFlag = "LookedUp";

    [Part] public Transform leftAnchorPoint = null!;
    [Part] public Transform rightAnchorPoint = null!;
    [Part] public Transform centerAnchorPoint = null!;
    [Part] public BattleCardInfoPanel cardInfoPanel = null!;
    [Part] public BattleSlotInfoPanel slotInfoPanel = null!;
    [NotCopied] private readonly Dictionary<EBattlePopupType, UIPanelBase> popupDic = [];

    /// <summary>What is held stays the same until it is let go.</summary>
    [NotCopied] private bool dataSetted;

    public override bool isImportantDurringBattle => true;

    public bool AnyPanelActivated => popupDic.Values.Any(static panel => panel.container is { ActiveInHierarchy: true });

    public void InitOnce()
    {
        if (popupDic.Count > 0) return;
        popupDic.Add(EBattlePopupType.Card, cardInfoPanel);
        popupDic.Add(EBattlePopupType.Slot, slotInfoPanel);
    }

    public void ShowPanel(EBattlePopupType type)
    {
        if (popupDic[type].IsShow) return;
        // The pointer can move from a card to the board while the right button is held.
        if (AnyPanelActivated) HideAllPanel();
        ClientDataController.Instance.clientLocalData.tempFlagTable[LookedUpFlag] = "true";
        Show();
        popupDic[type].Show();
    }

    public void HideAllPanel()
    {
        foreach (var panel in popupDic.Values)
        {
            if (panel.IsShow) panel.Hide();
        }
        if (IsShow) Hide();
        dataSetted = false;
    }

    /// <summary>Away from the finger.</summary>
    public void SetPosition()
    {
        var input = Object.World.Input;
        var isAtRight = input.PointerPosition.X >= (int)Object.World.Screen.Width / 2;
        slotInfoPanel.Transform.SetParent(isAtRight ? leftAnchorPoint : rightAnchorPoint, keepWorldPlace: false);
        slotInfoPanel.Transform.LocalPosition = default;
    }

    public void SetData(AbstractZarnCardBase card, PlayerBase player, bool shouldDataSetted)
    {
        if (!dataSetted) cardInfoPanel.SetData(card, player);
    }

    /// <param name="shouldDataSetted">Nothing else can be explained until everything is hidden again.</param>
    public void SetData(MapGridSlot slot, bool shouldDataSetted)
    {
        if (dataSetted) return;
        dataSetted = shouldDataSetted;
        slotInfoPanel.SetData(slot);
    }

    /// <param name="shouldDataSetted">Nothing else can be explained until everything is hidden again.</param>
    public void SetData(WonderSundry wonder, bool isAlly, bool shouldDataSetted)
    {
        if (dataSetted) return;
        dataSetted = shouldDataSetted;
        slotInfoPanel.SetData(wonder, isAlly);
    }
}
