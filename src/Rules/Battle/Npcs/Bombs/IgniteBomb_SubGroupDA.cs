/*
 * Adds no behaviour to DisplayActionBase; only its type sets this group apart.
 */
namespace ZarnGame;

public class IgniteBomb_SubGroupDA(List<DisplayActionBase>? subDAs) : DisplayActionBase(subDAs);
