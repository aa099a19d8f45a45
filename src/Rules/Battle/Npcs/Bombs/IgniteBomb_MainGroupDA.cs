namespace ZarnGame;

/// <summary>Several bombs set off at once, each in a group of its own.</summary>
public class IgniteBomb_MainGroupDA(List<DisplayActionBase>? subDAs) : DisplayActionBase(subDAs);
