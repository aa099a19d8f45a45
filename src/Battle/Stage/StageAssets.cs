using Engine;

namespace ZarnGame.Battle;

/// <summary>The assets that come with a class of the battle.</summary>
public static class StageAssets
{
    extension(StaticDataGetter)
    {
        /// <summary>A new copy of the scene that all kinds of battle use.</summary>
        public static BattleControllerPrefabSetting? GetBattleControllerPrefab(EBattleConnectionType connectionType) =>
            StaticDataGetter.LoadBattlePrefab("BattleController") is { } template
                ? SceneObject.Instantiate(template).GetComponent<BattleControllerPrefabSetting>()
                : null;

        /// <summary>Every way to throw a die.</summary>
        public static List<AnimationClip> GetAllDiceAnimationClip() => DiceThrows.All;
    }
}
