/*
 * Carries no data: its type alone is the message.
 */
namespace ZarnGame;

public class TransformMapSlotTextureDA : DisplayActionBase;
