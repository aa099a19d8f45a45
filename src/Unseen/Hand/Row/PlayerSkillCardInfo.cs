namespace ZarnGame.Unseen;

/// <summary>A hero's skill, with how much of its cooldown is left.</summary>
public class PlayerSkillCardInfo : CardInfoBattle
{
    public int RemainCount { get; set; }

    public int TotalCount { get; set; }
}
