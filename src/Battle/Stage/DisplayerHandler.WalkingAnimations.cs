/*
 * Keeps animations by name and index, so that several of one kind can exist side by side and be
 * found again. RegisterWalkingAnimations runs when the component is created and gives each known
 * name an empty inner table. Creating and getting refuse other names, so a new animation has to be
 * added to WalkingAnimations first.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Vehicles, creatures and marks that go along with something: kept by their name and a number.</summary>
public partial class DisplayerHandler
{
    [NotCopied] private readonly Dictionary<string, Dictionary<int, SceneObject>> walkingAnimTable = [];

    /// <summary>The names that can be kept.</summary>
    public static IEnumerable<string> WalkingAnimations
    {
        get
        {
            var names = GameDefinitions.Instance;
            // EffectCheck reads this list too, so a name without a template is reported there.
            return
            [
                names.ZephineLion, names.Robot, names.Wolf, names.Bus, names.Train, names.Car_Red, names.Car_Green, names.Car_Yellow,
                names.Helicopter_Blue, names.BrellanCar, names.HeartBeam, names.MoveTargetSelf, names.MoveTargetEnemy, names.AttractFx,
                names.VampIdle, names.VampBoom, names.VampBall, names.VampGetHP, names.UltBlack, names.BeastRide, names.HeartBeam_Egypt,
                names.VampIdle_Alt, names.BattleShip,
            ];
        }
    }

    /// <returns>null if animations of that name can't be cached.</returns>
    public SceneObject? CreateWalkingAnimationByNameAndIndex(string animationName, Action<int>? onTrigger, Action? onFinish, int index)
    {
        // The name is checked first, so an unknown one doesn't leave behind an object that no
        // table holds.
        if (!walkingAnimTable.TryGetValue(animationName, out var kept) || GetAnimationObject(animationName, onTrigger, onFinish) is not { } made) return null;
        return kept[index] = made;
    }

    /// <summary>Returns the cached animation, creating it on first use.</summary>
    public SceneObject? GetWalkingAnimationByNameAndIndex(string animationName, int index)
    {
        if (!walkingAnimTable.TryGetValue(animationName, out var kept)) return null;
        if (!kept.TryGetValue(index, out var found)) return CreateWalkingAnimationByNameAndIndex(animationName, null, null, index);
        // An entry whose object is gone gives a plain null and isn't made anew; that takes a call
        // to destroy the entry or to create it again.
        return found == null ? null : found;
    }

    public void DestroyWalkingAnimationByNameAndIndex(string animationName, int index)
    {
        if (walkingAnimTable.TryGetValue(animationName, out var kept) && kept.Remove(index, out var found)) Destroy(found);
    }

    private void RegisterWalkingAnimations()
    {
        walkingAnimTable.Clear();
        foreach (var name in WalkingAnimations) walkingAnimTable[name] = [];
    }

    private void RemoveWalkingAnimations()
    {
        foreach (var kept in walkingAnimTable.Values)
        {
            foreach (var animation in kept.Values) Destroy(animation);
            // Only the inner tables are emptied. The names stay registered, so the next battle can
            // create animations straight away.
            kept.Clear();
        }
    }
}
