/*
 * Puts objects on a token and takes them off again. SetSpecialEffect keeps at most one object per
 * player and kind, and replaces or destroys it on the next call. The possess methods build on
 * GetPossessNoAnimObject, which instantiates a template under a given parent; gods and marks are
 * then entered with the character by buff id, and a vehicle becomes its current one. Callers are
 * told of the end through TellMoments, or at once where there is nothing to wait for.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>What sticks to a token: frozen or secret, gods, vehicles, marks.</summary>
public partial class DisplayerHandler
{
    private const float SecretSeconds = 1.5f;

    /// <summary>
    /// Player index, then kind. Secret has no entry, since its mark is destroyed by time and not by
    /// a second call.
    /// </summary>
    [NotCopied] private readonly Dictionary<int, Dictionary<ESpecialEffect, SceneObject>> dic_specialEffect = [];

    /// <summary>The mark of a secret, for a moment.</summary>
    public void SetSecret(BattleCharacter character)
    {
        // The place is tested first, so no mark is made for a head that has no place on the
        // canvas.
        if (!StagePlaces.TryGetOnCanvas(character.headPos.Position, out var place) || GetAnimationObject($"{ESpecialEffect.Secret}") is not { } mark) return;
        mark.Transform.SetParent(UI_Parent, keepWorldPlace: false);
        mark.Transform.LocalScale = Vector3.One;
        mark.Transform.LocalRotation = Quaternion.Identity;
        // Set after SetParent, which would shift a mark placed earlier, as keepWorldPlace is
        // false.
        mark.Transform.Position = place;
        Destroy(mark, SecretSeconds);
    }

    public void SetSpecialEffect(BattleCharacter character, ESpecialEffect effectName, bool isActive)
    {
        if (effectName is ESpecialEffect.Secret)
        {
            SetSecret(character);
            return;
        }
        // The icy look belongs to the character and not to the effect object, so it changes even
        // if there is no object to add or remove.
        if (effectName is ESpecialEffect.Freeze) character.SetIcy(isActive);
        var index = character.playerBaseData.playerIndex;
        if (!dic_specialEffect.TryGetValue(index, out var shown)) dic_specialEffect[index] = shown = [];
        // Runs for on and off alike: switching on an effect that is already shown replaces its
        // object instead of stacking a second one. The character lets go of the layer manager
        // before the object is destroyed.
        if (shown.Remove(effectName, out var old) && old != null)
        {
            character.RemoveAttachEffect(GetOrAdd<ObjectEffectLayerManager>(old));
            Destroy(old);
        }
        if (!isActive || GetAnimationObject($"{effectName}") is not { } effect) return;
        effect.AddComponent<UI_HeadInfomationBase>().SetAnchor(character.footPos != null ? character.footPos : character.Transform, IsSelf(character));
        shown[effectName] = effect;
        character.AddAttachEffect(GetOrAdd<ObjectEffectLayerManager>(effect));
        character.RefreshEffectLayer();
    }

    /// <summary>A god beside the token; it stays until its buff goes.</summary>
    public void ShowPossessGod(string? name, BattleCharacter character, int buffId, Action<int>? onTrigger = null, Action? onFinish = null)
    {
        if (GetPossessNoAnimObject(name, character.godPos) is not { } god)
        {
            // No object, so nothing will report an end; calling onFinish here lets a waiting
            // caller go on.
            onFinish?.Invoke();
            return;
        }
        PlaceOn(god, character.godPos);
        if (god.GetComponent<PossessBehaviorBase>() is { } thing) character.PossessBuffs[buffId] = thing;
        // Callers that wait for its arrival find it among the token's children.
        TellMoments(god, onTrigger, onFinish);
    }

    /// <returns>null if no name is given.</returns>
    public SceneObject? GetPossessObject(string? name, Transform parentTransform, Action<int>? onTrigger = null, Action? onFinish = null)
    {
        // Neither callback is called in this case, unlike in ShowPossessGod, so callers have to
        // react to the null themselves.
        if (GetPossessNoAnimObject(name, parentTransform) is not { } made) return null;
        TellMoments(made, onTrigger, onFinish);
        return made;
    }

    /// <summary>A mark over the token's head.</summary>
    public void ShowPossessNoAnimObj(string? name, BattleCharacter character, int buffId, Action<int>? onTrigger = null, Action? onFinish = null)
    {
        if (GetPossessNoAnimObject(name, character.headPos) is { } mark)
        {
            PlaceOn(mark, character.headPos);
            // A mark with dice steps is kept in diceStep only and isn't found in PossessBuffs
            // under its buffId.
            if (mark.GetComponent<PossessDiceStep>() is { } steps) character.diceStep = steps;
            else if (mark.GetComponent<PossessBehaviorBase>() is { } thing) character.PossessBuffs[buffId] = thing;
        }
        // Nothing is waited for here, so this comes at once, whether or not a mark was made.
        onFinish?.Invoke();
        character.RefreshEffectLayer();
    }

    public SceneObject? GetPossessNoAnimObject(string? name, Transform parentTransform)
    {
        if (string.IsNullOrEmpty(name) || StaticDataGetter.LoadPossessObj(name) is not { } template) return null;
        var made = SceneObject.Instantiate(template, parentTransform);
        made.Transform.SetAsFirstSibling();
        return made;
    }

    public void ShowPossessVehicle(string name, BattleCharacter character, int buffId)
    {
        // The anchor is tested before the vehicle is instantiated, so none is made without a place
        // to stand.
        if (character.vehiclePos == null || GetPossessNoAnimObject(name, character.vehiclePos) is not { } vehicle) return;
        PlaceOn(vehicle, character.vehiclePos);
        character.currentVehicle = vehicle.GetComponent<PossessVehicleBase>();
    }

    private static void TellMoments(SceneObject thing, Action<int>? onTrigger, Action? onFinish)
    {
        // With this component the callbacks are left to the object's own moments. Without it the
        // thing counts as finished at once, and onTrigger isn't called.
        if (thing.GetComponent<ObjectEffectWithTrigger>() is { } moments)
        {
            moments.OnTriggerDelegate = onTrigger;
            moments.OnFinishDelegate = onFinish;
        }
        else onFinish?.Invoke();
    }

    private static void PlaceOn(SceneObject thing, Transform anchor)
    {
        thing.Transform.Position = anchor.Position;
        // Rotation and scale are local, so a thing parented to its anchor takes on the anchor's
        // turn and size.
        thing.Transform.LocalRotation = Quaternion.Identity;
        thing.Transform.LocalScale = Vector3.One;
    }
}
