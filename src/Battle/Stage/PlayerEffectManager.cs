/*
 * Keeps at most one effect per player and name, so that it can be removed later by the same pair.
 * AddEffect finds the token's anchor, has CreatePlayerEffect instantiate and wire the effect, and
 * enters it in the table. An effect made through CreatePlayerEffect alone is not in the table, and
 * RemoveEffect cannot find it.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Effects that stay with tokens, by player and name.</summary>
public class PlayerEffectManager
{
    private Dictionary<int, Dictionary<string, SceneObject>> effectTable = [];

    /// <summary>On the player's token; without token or effect it is over at once.</summary>
    public void AddEffect(int playerIndex, string? effectName, Action<int>? onTrigger = null, Action? onFinish = null)
    {
        // A created effect proves that the name is not null. On failure only onFinish runs, not
        // onTrigger.
        if (ClientBattleControllerBase.Instance?.GetCharacter(playerIndex) is { playerEffectPos: { } anchor }
            && CreatePlayerEffect(anchor, effectName, onTrigger, onFinish) is { } effect) AddEffectIntoTable(playerIndex, effectName!, effect);
        else onFinish?.Invoke();
    }

    /// <returns>null if no effect has that name.</returns>
    public SceneObject? CreatePlayerEffect(Transform parent, string? effectName, Action<int>? onTrigger = null, Action? onFinish = null)
    {
        if (string.IsNullOrEmpty(effectName) || StaticDataGetter.LoadPlayerEffectPrefab(effectName) is not { } template) return null;
        var made = SceneObject.Instantiate(template, parent);
        var moments = DisplayerHandler.GetOrAdd<PlayerEffectBase>(made);
        // Both have to be in place when the effect's OnStarted runs, since that may report them
        // immediately.
        moments.OnTriggerDelegate = onTrigger;
        moments.OnFinishDelegate = onFinish;
        if (made.GetComponentInParent<BattleCharacter>() is { } character)
        {
            // The character needs the layer manager to sort the effect along with its token, hence
            // the refresh right after.
            character.AddAttachEffect(DisplayerHandler.GetOrAdd<ObjectEffectLayerManager>(made));
            character.RefreshEffectLayer();
        }
        return made;
    }

    public void AddEffectIntoTable(int playerIndex, string effectName, SceneObject effect)
    {
        // Destroys the former effect of that name, which would otherwise lose its entry and stay
        // on the token.
        RemoveEffect(playerIndex, effectName);
        if (!effectTable.TryGetValue(playerIndex, out var own)) effectTable[playerIndex] = own = [];
        own[effectName] = effect;
    }

    public void RemoveEffect(int playerIndex, string effectName)
    {
        // The entry goes even if its object is already null; only the detaching and destroying are
        // skipped.
        if (!effectTable.TryGetValue(playerIndex, out var own) || !own.Remove(effectName, out var effect) || effect == null) return;
        if (effect.GetComponentInParent<BattleCharacter>() is { } character) character.RemoveAttachEffect(effect.GetComponent<ObjectEffectLayerManager>()!);
        EngineObject.Destroy(effect);
    }

    /// <summary>Forgets them; they go with their tokens.</summary>
    public void Clear() => effectTable = [];
}
