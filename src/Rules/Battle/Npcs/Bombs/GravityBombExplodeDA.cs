/*
 * Adds no behaviour; its type alone marks a gravity bomb's explosion.
 */
namespace ZarnGame;

public class GravityBombExplodeDA(List<DisplayActionBase>? subDAs) : DisplayActionBase(subDAs);
