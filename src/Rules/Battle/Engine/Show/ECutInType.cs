/*
 * Sorts the banners of CutInDA by kind; the reminders at a turn's start use Reminder.
 */
namespace ZarnGame;

public enum ECutInType
{
    NONE = 0,
    Wonder = 1,
    Ultimate = 2,
    Card = 3,
    Reaction = 4,
    God = 5,
    Reminder = 6,
    SecretCard = 7,
    PureText = 8,
}
