/*
 * Holds the parent transforms for homeland decorations and builds the floor under the tile parent
 * when it is first asked for. Clearing empties the parents but keeps them, so the same board can
 * be decorated again.
 */
using Engine;

namespace ZarnGame;

/// <summary>Where the decorations of a player's homeland stand in a battle.</summary>
public class BattlePrefab_CustomDecoration : Component
{
    [Part] public Transform tileDecoParant = null!;
    [Part] public Transform terrainDecoParant = null!;
    [Part] public Transform constructionDecoParant = null!;
    [Part] public Transform ceilingLampDecoParant = null!;
    [Part] public Transform fakeDecoParent = null!;

    [NotCopied] private HomelandFloor? mFloor;

    /// <summary>Created on first use.</summary>
    public HomelandFloor floor
    {
        get
        {
            if (mFloor != null) return mFloor;
            var holder = new SceneObject("Floor");
            holder.Transform.SetParent(tileDecoParant);
            return mFloor = holder.AddComponent<HomelandFloor>();
        }
    }

    public void ClearAllObjects()
    {
        Transform[] roots = [tileDecoParant, terrainDecoParant, constructionDecoParant, ceilingLampDecoParant, fakeDecoParent];
        foreach (var child in roots.SelectMany(static root => root.Children)) Destroy(child.Object);
        // The floor's holder is a child of tileDecoParant and has just been destroyed with the
        // rest; forgetting it makes the next read of floor build a new one.
        mFloor = null;
    }
}
