using Engine;

namespace ZarnGame.Battle;

/// <summary>Where the decorations of a player's homeland stand in a battle.</summary>
public class BattlePrefab_CustomDecoration : Component
{
    [Part] public Transform tileDecoParant = null!;
    [Part] public Transform terrainDecoParant = null!;
    [Part] public Transform constructionDecoParant = null!;
    [Part] public Transform ceilingLampDecoParant = null!;
    [Part] public Transform fakeDecoParent = null!;

    [NotCopied] private HomelandFloor? mFloor, mFakeFloor;

    public HomelandFloor floor => mFloor != null ? mFloor : mFloor = HomelandFloor.Create(tileDecoParant, HomelandGround.FloorOrder);

    /// <summary>The editor's painted tiles. They are drawn last of the ground, so that a stroke leaves the picture of the rest cached.</summary>
    public HomelandFloor fakeFloor => mFakeFloor != null ? mFakeFloor : mFakeFloor = HomelandFloor.Create(fakeDecoParent, HomelandGround.PaintOrder);

    public void ClearAllObjects()
    {
        Transform[] roots = [tileDecoParant, terrainDecoParant, constructionDecoParant, ceilingLampDecoParant, fakeDecoParent];
        foreach (var child in roots.SelectMany(static root => root.Children)) Destroy(child.Object);
        mFloor = mFakeFloor = null;
    }
}
