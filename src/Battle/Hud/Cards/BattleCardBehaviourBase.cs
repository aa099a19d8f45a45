using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>What is done with a card widget.</summary>
public enum EOperateType
{
    /// <summary>Not shown, back in its pool.</summary>
    Hide = 0,
    Idle = 1,
    /// <summary>On its way to a target.</summary>
    Using = 2,
    /// <summary>Played; the battle hasn't answered yet.</summary>
    UsedNotVerify = 3,
    Animation = 4,
}

/// <summary>Where a card comes from.</summary>
public enum ECardFromType
{
    SkillCard = 0,
    NormalCard = 1,
    SlotDeckCard = 2,
}

/// <summary>A card widget in a battle. It shows what its owner passes in and reports gestures; the owner decides what they mean.</summary>
[NeedsRect]
public abstract partial class BattleCardBehaviourBase : Component
{
    /// <summary>How far a selected card stands out of the fan.</summary>
    public const float KESTRANDE_SELECT_DISTANCE = 5;
    public const string animBool_Using = "Using";
    public const string animTrigger_Idle = "Idle";

    [NotCopied] public PlayerBase? player;
    [NotCopied] public AbstractZarnCardBase? card;
    [NotCopied] public EBattleCard1Type runtimeType;
    [NotCopied] public bool isKestrandeSelect;
    [NotCopied] public EOperateType _operateType;

    /// <summary>What is seen; a hidden card has it switched off.</summary>
    public SceneObject? container;

    /// <summary>Where the card goes back to after a drag.</summary>
    public SceneObject? parent;
    public Animator? anim;
    public SceneObject? cardSelectObj;

    /// <summary>Shown while a step of the casting asks for it.</summary>
    public SceneObject? generalSelectObj;
    public Vector3 startingScale = Vector3.One;
    public Vector3 enlargeWhenSelect = new(1.1f);

    public virtual ECardFromType eCardFromType => ECardFromType.NormalCard;

    /// <summary>It follows the pointer, as in lessons. Elsewhere a card stays in the hand while it is dragged.</summary>
    public bool IsPickedUp => _operateType == EOperateType.Using;

    public virtual void SetData(PlayerBase? player, AbstractZarnCardBase? card, EBattleCard1Type runtimeType, bool useSecretCardBack = false)
    {
        this.player = player;
        this.card = card;
        this.runtimeType = runtimeType;
        SetCardSelection(false);
        SetGeneralSelection(false);
    }

    public virtual void ShowCard()
    {
        CardLooks.Show(container, true);
        SetRaycastTarget(true);
    }

    public virtual void HideCard()
    {
        CardLooks.Show(container, false);
        SetRaycastTarget(false);
        SetCardNowOperateType(EOperateType.Hide);
    }

    /// <summary>A card that is being used stands upright.</summary>
    public virtual void Trigger_Using(bool isUsing)
    {
        if (anim == null) return;
        if (anim.IsActiveAndEnabled) anim.SetBool(animBool_Using, isUsing);
        if (isUsing) Transform.LocalRotation = Quaternion.Identity;
    }

    public virtual void SetRaycastTarget(bool takesHits) { }

    public void BackToParent()
    {
        if (parent != null) Transform.SetParent(parent.Transform);
    }

    public virtual void ResetPosition() => isHolding = isDragging = false;

    public virtual void SetCardNowOperateType(EOperateType type) => _operateType = type;

    public void SetCardSelection(bool isSelected)
    {
        isKestrandeSelect = isSelected;
        CardLooks.Show(cardSelectObj, isSelected);
        Transform.LocalScale = isSelected ? enlargeWhenSelect : startingScale;
    }

    public void SetGeneralSelection(bool isSelected) => CardLooks.Show(generalSelectObj, isSelected);

    protected override void OnCreated()
    {
        if (anim == null) anim = GetComponent<Animator>();
        if (mouseEvent == null) mouseEvent = GetComponent<MouseEventCallBack>();
    }

    protected void Fire(string trigger)
    {
        if (anim is { IsActiveAndEnabled: true }) anim.SetTrigger(trigger);
    }
}
