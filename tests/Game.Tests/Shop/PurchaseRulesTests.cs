namespace Morvesk.Tests;

/// <summary>What players of an age can spend on jade in a month.</summary>
public sealed class PurchaseRulesTests : IDisposable
{
    const int Unlimited = -1;

    readonly TestStage test = GameStage.Start();

    public PurchaseRulesTests()
    {
        test.Stage.DATA.common = new() { time = (int)new DateTimeOffset(2027, 5, 15, 12, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds() };
        test.Stage.TimeUtil.UpdateTime();
    }

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData("2011-05", 16, 1, 10_000)]
    [InlineData("2011-06", 15, 0, 5000)]
    [InlineData("2007-05", 20, 2, Unlimited)]
    [InlineData("1771-05", 256, 3, Unlimited)]
    [InlineData("2027-06", -1, 3, Unlimited)]
    [InlineData("", -1, 3, Unlimited)]
    [InlineData("2011", -1, 3, Unlimited)]
    [InlineData("2011-05-01", -1, 3, Unlimited)]
    [InlineData("2011-13", -1, 3, Unlimited)]
    [InlineData("abcd-05", -1, 3, Unlimited)]
    public void The_month_of_birth_sets_the_spending_limit(string birth, int age, int ageClass, int limit)
    {
        test.Stage.DATA.details = new() { birthYearMonth = birth };
        Assert.Equal((age, ageClass, limit), (test.Stage.GetCurrentAge(birth), test.Stage.GetAgeClass(), test.Stage.MonthChargeUpperLimit));
    }

    [Theory]
    [InlineData(4000, 1000, true)]
    [InlineData(4000, 1001, false)]
    [InlineData(5001, 0, false)]
    public void The_last_yen_can_be_spent_and_no_more(int spent, int price, bool isPossible)
    {
        test.Stage.DATA.details = new() { birthYearMonth = "2012-01", chargeMoneyThisMonth = spent };
        Assert.Equal(isPossible, test.Stage.IsWithinSpendingLimit(price));
    }
}
