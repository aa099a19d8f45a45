/*
 * Wraps a list of actions as the sub-actions of a single one.
 */
namespace ZarnGame;

public class SpringNPCGroupDA(List<DisplayActionBase>? subDAs) : DisplayActionBase(subDAs);
