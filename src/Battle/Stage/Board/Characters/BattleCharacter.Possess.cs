using Engine;

namespace ZarnGame.Battle;

// What the token carries: gods, bombs, marks, a vehicle, and the ring that it stands on.
public partial class BattleCharacter
{
    /// <summary>By the running id of the buff that each one shows.</summary>
    public Dictionary<int, PossessBehaviorBase> PossessBuffs = [];
    public PossessVehicleBase? currentVehicle;
    public PossessDiceStep? diceStep;
    public PossessUI_HeadHPBar? hpBar;

    /// <summary>Stored for a direction ring that is created after the token's first turn.</summary>
    private EDirection arrowDirection = EDirection.Middle;

    /// <summary>Effects that are drawn where the token is.</summary>
    public List<ObjectEffectLayerManager> list_attachEffect = [];

    public virtual void RefreshPossessObject() { }

    /// <summary>Puts on the token what shows a buff of its player.</summary>
    /// <param name="onShown">It has arrived; called at once when there is nothing to show.</param>
    public virtual void ShowBuff(int id, AbilityBuffBase buff, Action? onShown) => onShown?.Invoke();

    /// <summary>The turns or steps that the buff still has.</summary>
    public void ShowBuffCount(int id, AbilityBuffBase buff)
    {
        if (PossessBuffs.TryGetValue(id, out var thing)) ShowCount(thing, buff);
    }

    /// <summary>Takes off what shows a buff; the others of its group close ranks.</summary>
    public void HideBuff(int id)
    {
        if (RemovePossess(id) is not { } removed) return;
        SetPossessGodOrder();
        SetPossessBuffOrder(removed.groupID, SortingLayerExtension.SORTINGORDER_PLAYER_ACTIVE);
    }

    public virtual void RefreshEffectLayer() { }

    /// <summary>Numbers the things of one group, which take turns in being shown.</summary>
    public virtual void SetPossessBuffOrder(int groupNumber, int minLayerOrder)
    {
        List<int> layers = [];
        foreach (var thing in PossessBuffs.Values)
        {
            if (thing.groupID != groupNumber) continue;
            thing.SetMyIndex(layers.Count);
            layers.Add(thing.totalLayerObject);
        }
        foreach (var thing in PossessBuffs.Values)
        {
            if (thing.groupID == groupNumber) thing.SetMinLayerAndGroupMemberList(minLayerOrder, layers);
        }
    }

    public virtual void SetPossessGodOrder()
    {
        var count = 0;
        foreach (var god in PossessBuffs.Values.OfType<PossessGodBase>()) god.SetOrder(count++, SortingLayerExtension.SORTINGORDER_PLAYER_ACTIVE);
        foreach (var god in PossessBuffs.Values.OfType<PossessGodBase>()) god.SetGodNum(count);
    }

    public void AddAttachEffect(ObjectEffectLayerManager effect)
    {
        if (!list_attachEffect.Contains(effect)) list_attachEffect.Add(effect);
    }

    public void RemoveAttachEffect(ObjectEffectLayerManager effect) => list_attachEffect.Remove(effect);

    /// <summary>Two players get the own and rival colours; more get one colour each.</summary>
    public void InitArrowObjects(bool isSelf, int playerIndex, int totalPlayers)
    {
        if (!shouldShowArrow || CharacterArrow != null || animator == null) return;
        var isDuel = totalPlayers == 2;
        CharacterArrow = isDuel ? CharacterArrow.CreateNewInstance(isSelf) : CharacterArrow.CreateNewInstanceByIndex(playerIndex);
        if (CharacterArrow == null) return;
        var place = CharacterArrow.Transform;
        place.SetParent(animator.Transform, keepWorldPlace: false);
        place.LocalScale = System.Numerics.Vector3.One;
        place.LocalPosition = isDuel ? new(-.15f, -.2f, 0) : default;
        CharacterArrow.SetRotation(arrowDirection);
    }

    public override void SetRotation(EDirection direction)
    {
        base.SetRotation(direction);
        SetArrowRotation(direction);
    }

    public void SetArrowRotation(EDirection direction)
    {
        arrowDirection = direction;
        if (CharacterArrow != null) CharacterArrow.SetRotation(direction);
    }

    public void ShowArrow(bool show)
    {
        if (CharacterArrow != null) CharacterArrow.Object.Active = show;
    }

    public void LoadRoleTokenAccessory()
    {
        if (rigMeshRenderer == null || StaticDataGetter.LoadCharacterAccessory(nameof(RoleTokenAccessory)) is not { } template) return;
        roleTokenAccessory = SceneObject.Instantiate(template, rigMeshRenderer.Transform).GetComponent<RoleTokenAccessory>();
        if (roleTokenAccessory == null) return;
        roleTokenAccessory.Transform.LocalPosition = roleTokenAccessory.distanceToHeadPos;
        roleTokenAccessory.SetRoleToken(playerBaseData.characterCard.cardId, playerBaseData.info.charModelID);
    }

    /// <summary>Shows who sits in the vehicle that hides the figure.</summary>
    public void ActivateRoleTokenAccessory(bool show)
    {
        if (show && roleTokenAccessory == null) LoadRoleTokenAccessory();
        if (roleTokenAccessory != null) roleTokenAccessory.Object.Active = show;
    }

    protected static void ShowCount(PossessBehaviorBase thing, AbilityBuffBase buff)
    {
        if (buff is StepAbilityBuffBase steps) thing.SetCountNumSprite(steps.stepCount, false);
        else thing.SetCountNumSprite(buff.RoundCount, buff.buffSustainRule == EBuffSustainRule.Infinity);
    }

    /// <returns>null if the buff had no view.</returns>
    protected PossessBehaviorBase? RemovePossess(int id)
    {
        if (PossessBuffs.Remove(id, out var old)) old.RemoveGameObj(null);
        return old;
    }
}
