using Engine;

namespace ZarnGame.Battle;

/// <summary>A player's block beside the board: what both layouts share.</summary>
public abstract partial class BattlePlayerInfoPanel_Base : UIBase, IPlayerBlock
{
    [NotCopied] public BattlePlayerInfoRootPanel? root;
    [NotCopied] public PlayerBase ownerPlayer = null!;
    [Part] public Transform buffParent = null!;
    [Part] public BattleSingleBuffIcon singleBuffIcon = null!;
    [Part] public Image imgLifeIcon = null!;
    [Part] public Image imgManaIcon = null!;
    [Part] public UI_ScrollingNumber txtLife = null!;
    [Part] public UI_ScrollingNumber txtMana = null!;
    [NotCopied] private WidgetPool<BattleSingleBuffIcon>? buffIconList;

    /// <summary>The player has lost the connection, as far as this device knows.</summary>
    [NotCopied] public bool isAway;

    /// <summary>Icons fly to it.</summary>
    public abstract Image playerImage { get; }

    /// <param name="isLocalPlayer">The block looks like that of the player at this device.</param>
    public abstract void SetData(PlayerBase ownerPlayer, BattlePlayerInfoRootPanel root, bool isLocalPlayer, int totalPlayerCount, float panelSize);

    public abstract void RefreshAll(int currentPlayerIndex);

    /// <summary>Shows the crown of the player with the most life.</summary>
    public virtual void SetCrown(bool isShow) { }

    /// <summary>Says why the others wait for the player.</summary>
    public virtual void ShowThinking() { }

    public virtual void CloseThinking() { }

    public virtual void RefreshConcedeArea() { }

    public void OnPointerDown_Buff() => Ask(root => root.Child_OnPointDown_BuffInfO(ownerPlayer));

    public void OnPointerDown_Char() => Ask(root => root.Child_OnPointDown_CharacterInfO(ownerPlayer));

    public void OnPointerExit() => Ask(static root => root.Child_OnPointExit());

    public void RefreshAllBuff()
    {
        buffIconList ??= new(singleBuffIcon, buffParent);
        buffIconList.Restart();
        if (BuffsShown.NextDice(ownerPlayer) is { } dice) buffIconList.Next().SetData(dice, ownerPlayer);
        foreach (var buff in BuffsShown.Of(ownerPlayer)) buffIconList.Next().SetData(buff, ownerPlayer);
        buffIconList.HideRest();
    }

    private void Ask(Action<BattlePlayerInfoRootPanel> question)
    {
        if (root != null) question(root);
    }
}
