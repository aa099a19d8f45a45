using Engine;

namespace ZarnGame.Battle;

/// <summary>A bomb gets more restless with every turn, and shows how many are left until it goes off by itself.</summary>
public class BasicBombNPC_Behav : NPCBehaviourBaseByType<BasicBombNPC>
{
    /// <summary>By the turns that are left.</summary>
    public enum BasicBombAnimationName
    {
        Alert = 1,
        Active = 2,
        Idle = 3,
    }

    [Part] public SpriteRenderer turnCount = null!;

    public override void SetData(NPCBase npc)
    {
        base.SetData(npc);
        turnCount.Sprite = StaticDataGetter.LoadNumber_Blue(npc.aliveTurns);
        Play($"{(BasicBombAnimationName)npc.aliveTurns}");
    }

    public override void SetLayer(int x, int y, int sortingOrder)
    {
        base.SetLayer(x, y, sortingOrder);
        turnCount.SortingLayer = $"{layerName}";
    }
}
