namespace ZarnGame;

/// <summary>The NPCs that a gravity bomb sets off or clears.</summary>
public class GravityBomb_IgniteNPCGroupDA(List<DisplayActionBase>? subDAs) : DisplayActionBase(subDAs);
