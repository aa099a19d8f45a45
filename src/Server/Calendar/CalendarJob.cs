namespace ZarnGame.Server;

/// <summary>
/// Work that falls due at dates: midnight, the end of a season, a draw. Every date is settled once and in order, also those that passed
/// while the server was off. Dates before the job's first start are not settled.
/// </summary>
public abstract class CalendarJob : ServerService
{
    /// <summary>True if, of several missed dates, only the latest needs settling.</summary>
    public virtual bool SkipsMissedDates => false;

    /// <summary>The first due date later than <paramref name="time"/>; <see cref="DateTime.MaxValue"/> if there is none.</summary>
    public abstract DateTime NextAfter(DateTime time);

    /// <summary>
    /// Runs in a transaction of its own just before <see cref="Settle"/>. Changes to many records belong here, because each search in their own
    /// transaction encodes them again.
    /// </summary>
    public virtual void Prepare(DateTime due)
    {
    }

    /// <summary>Runs in a transaction of its own. <paramref name="due"/> may lie far in the past.</summary>
    public abstract void Settle(DateTime due);
}
