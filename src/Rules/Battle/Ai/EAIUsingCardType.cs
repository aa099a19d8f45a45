/*
 * Choices about playing a card, with the four efficiencies numbered in rising order.
 */
namespace ZarnGame;

public enum EAIUsingCardType
{
    NotUsingCard,
    NotDoAnything,
    UsingCardWithWorstEfficiency,
    UsingCardWithMiddleDownEfficiency,
    UsingCardWithMiddleUpEfficiency,
    UsingCardWithMaxEfficiency,
}
