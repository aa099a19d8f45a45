namespace ZarnGame;

/// <summary>A walking animation comes onto the caster's slot, facing their way: a summoned beast or a vehicle.</summary>
public class ZephineActiveSkillDA : DisplayActionBase
{
    public int casterIndex;
    public string animationName;

    public ZephineActiveSkillDA(int casterIndex, string animationName, List<DisplayActionBase>? subDAs, int index) : base(subDAs)
    {
        this.casterIndex = casterIndex;
        this.animationName = animationName;
        this.index = index;
    }

    public int index { get; set; }

    public override bool ShouldCheckDeath => true;

    public override string GetDALog() => base.GetDALog() + $"[casterIndex {casterIndex}, {animationName}]; SubDA [{SubActionLogs()}]";
}
